import type {ReactNode} from 'react'
import {type AgentSupplier, agentSupplier} from '@/api/suppliers'
import {Picker} from '@/components/Picker'
import {useOptions} from '@/components/useOptions'

interface SupplierPickerProps {
  /** The one who has been picked. */
  value?: AgentSupplier['id']
  onPick: (supplier: AgentSupplier) => void
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

export const supplierLabel = ({factoryName, factoryLegalPerson}: AgentSupplier) =>
  `${factoryName}-${factoryLegalPerson}`

/** Picks one of the agent's suppliers, who are loaded when the picker first opens. */
export function SupplierPicker({value: picked, onPick, children}: SupplierPickerProps) {
  const {rows: suppliers, onOpen} = useOptions(
    async () => (await agentSupplier.getPage({page: 1, pageSize: 999})).list,
  )
  return (
    <Picker
      title="供应商"
      options={suppliers.map(supplier => ({label: supplierLabel(supplier), value: supplier.id}))}
      value={picked === undefined ? [] : [picked]}
      onOpen={onOpen}
      onPick={({value}) => onPick(suppliers.find(({id}) => id === value)!)}
      verb="设置"
    >
      {children}
    </Picker>
  )
}
