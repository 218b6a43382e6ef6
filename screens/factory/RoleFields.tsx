import type {FactoryUser} from '@/api/auth'
import {
  type Branch,
  factoryStaff,
  hasBranch,
  type StaffMember,
  userRoleMap,
} from '@/api/factoryStaff'
import {Field} from '@/components/Field'
import {Picker} from '@/components/Picker'
import {useOptions} from '@/components/useOptions'
import {supplierRights} from '@/core/rights'

interface RoleFieldsProps {
  member: StaffMember
  /** Who is at work here. */
  user: FactoryUser | undefined
  onChange: (fields: Partial<StaffMember>) => void
}

const roles = Object.entries(userRoleMap).map(([id, name]) => ({label: name!, value: Number(id)}))

/** What somebody does for the supplier, and in which of its offices. */
export function RoleFields({member, user, onChange}: RoleFieldsProps) {
  const {roleId, branchId, factoryName} = member
  const {rows: branches, onOpen} = useOptions(() => factoryStaff.getBranchList())
  const {isBoundToBranch} = supplierRights(user)
  return (
    <>
      <Picker
        title="角色"
        verb="选择"
        options={isBoundToBranch ? roles.filter(({value}) => hasBranch(value)) : roles}
        value={roleId ? [roleId] : []}
        onPick={({value}) => {
          const id = Number(value)
          onChange(hasBranch(id) ? {roleId: id} : {roleId: id, branchId: ''})
        }}
      >
        <Field label="角色" hint="请选择角色" isOpener>
          {userRoleMap[roleId ?? 0]}
        </Field>
      </Picker>
      {isBoundToBranch && <Field label="办事处">{user!.factory.factoryName}</Field>}
      {!isBoundToBranch && hasBranch(roleId) && (
        <Picker
          title="办事处"
          verb="选择"
          options={branches.map(({id, factoryName: label}) => ({label, value: id}))}
          value={[branchId]}
          onOpen={onOpen}
          onPick={({label, value}) =>
            onChange({branchId: value as Branch['id'], factoryName: label})
          }
        >
          <Field label="办事处" hint="请选择办事处" isOpener>
            {factoryName}
          </Field>
        </Picker>
      )}
    </>
  )
}
