import {useState} from 'react'
import {
  type AgentSupplierApply,
  ApplyType,
  applyTypeMap,
  SupplierApplyStatus,
  supplierApplyStatusMap,
} from '@/api/suppliers'
import {ButtonPair} from '@/components/ButtonPair'
import {InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {confirm, toast} from '@/core/dialogs'
import type {PlaceOnMap} from '../places/AddressRow'
import {StatusBadge} from '../status/StatusBadge'
import {type SideName, partnerSides} from './partnerSides'
import {RemarkCard, TermsCard} from './TermsCards'

interface ApplicationDetailProps {
  side: SideName
  application: AgentSupplierApply
  onPlace: (place: PlaceOnMap) => void
}

/** One application, which the side that it was made to decides. */
export function ApplicationDetail({side, application, onPlace}: ApplicationDetailProps) {
  const {api, partner, Partner, decides, ways} = partnerSides[side]
  const {id, type, modifyesc, createTime, remark} = application
  const [status, setStatus] = useState(application.status)

  /** Only the list says how it stands by now. */
  const look = async () => {
    const page = await api.getApplyPage({page: 1, pageSize: 999}).catch(() => undefined)
    const found = page?.list.find(each => each.id === id)
    if (found) setStatus(found.status)
  }
  const decide = useAction(
    async (decision: number, message: string) => {
      if (!(await confirm({title: '提示', message}))) return false
      const isApproved = decision === SupplierApplyStatus.approved
      await (isApproved ? api.applyApprove : api.applyReject)({applyId: id})
      setStatus(decision)
      toast.success(supplierApplyStatusMap[decision]!)
    },
    {on: {loadAnew: look, loadInPlace: look}, loading: false},
  )

  const isChange = type === ApplyType.agentChanges || type === ApplyType.factoryChanges
  const canDecide = status === SupplierApplyStatus.open && decides.includes(type)
  return (
    <Screen title={`${partner}申请详情`}>
      <Page>
        <Partner application={application} />
        <TermsCard
          terms={application}
          ways={ways}
          onPlace={onPlace}
          head={
            <>
              <InfoRow label="申请类型：">{applyTypeMap[type]}</InfoRow>
              <InfoRow label="申请状态：">
                <StatusBadge of="supplierApply" status={status} />
              </InfoRow>
            </>
          }
        >
          {isChange && <InfoRow label="修改内容：">{modifyesc}</InfoRow>}
        </TermsCard>
        <RemarkCard createTime={createTime} remark={remark} />
        {canDecide && (
          <ButtonPair
            plain={{
              text: '拒绝',
              onPress: () => void decide(SupplierApplyStatus.rejected, '是否确定拒绝该申请'),
            }}
            main={{
              text: '审核通过',
              onPress: () => void decide(SupplierApplyStatus.approved, '是否确定审核通过'),
            }}
          />
        )}
      </Page>
    </Screen>
  )
}
