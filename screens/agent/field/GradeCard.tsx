import {useState} from 'react'
import {
  CheckStatus,
  type MerchantDetail,
  type MerchantGradeApply,
  merchantManage,
  OperateType,
  userMerchantLog,
} from '@/api/merchantManage'
import {InfoCard, InfoNote, InfoRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {TextDialog} from '@/components/TextDialog'
import {color} from '@/components/theme'
import {type Reloadable, useAction} from '@/components/useAction'
import {tryLater} from '@/components/useChange'
import {useCreation} from '@/components/useCreation'
import {alert} from '@/core/dialogs'
import {StatusBadge} from '@/parts/status/StatusBadge'
import {servicePoint} from './positions'
import {isGold} from './stores'

/** What can be asked for: gold, or its end. */
const wishes = {
  up: {verb: '申请升级金牌', title: '升级金牌店', send: userMerchantLog.add},
  down: {verb: '申请降级铜牌', title: '降级为普通门店', send: userMerchantLog.cancel},
}

const wishFor = (store: MerchantDetail) => wishes[isGold(store) ? 'down' : 'up']

interface GradeCardProps {
  store: MerchantDetail
  /** Opens the `GradeDialog`. */
  onApply: () => void
}

/** Offers to ask for another grade, and shows what has been asked for before. */
export function GradeCard({store, onApply}: GradeCardProps) {
  const {agentUserMerchantLogs: applications} = store
  return (
    <>
      <InfoCard
        title="操作"
        side={<OutlineButton text={wishFor(store).verb} tint={color.link} onPress={onApply} />}
      >
        {applications.length === 0 && <InfoNote>暂无操作记录</InfoNote>}
      </InfoCard>
      {applications.map(application => (
        <ApplicationCard key={application.id} application={application} />
      ))}
    </>
  )
}

interface GradeDialogProps {
  store: MerchantDetail
  on: Reloadable
  visible: boolean
  onClose: () => void
}

/** Asks why a store should have another grade. What was written stays for the next time. */
export function GradeDialog({store, on, visible, onClose}: GradeDialogProps) {
  const [remark, setRemark] = useState('')
  const {title, send} = wishFor(store)
  const create = useCreation(send, {
    async list() {
      const ask = {merchantId: store.id, ...servicePoint()}
      return (await merchantManage.getMerchantDetail(ask)).agentUserMerchantLogs
    },
    about: visible,
  })
  const apply = useAction(
    async () => {
      await create({merchantId: store.id, remark})
      void alert('结果', '操作成功')
      await on.loadAnew?.()
    },
    {on: {loadInPlace: on.loadInPlace}, lost: tryLater},
  )
  return (
    <TextDialog
      visible={visible}
      onClose={onClose}
      title={title}
      verb="提交"
      text={remark}
      onChange={setRemark}
      onDone={apply}
      placeholder="添加申请说明"
    />
  )
}

function ApplicationCard({application}: {application: MerchantGradeApply}) {
  const {checkStatus, operateType} = application
  const isRejected = checkStatus === CheckStatus.rejected
  return (
    <InfoCard>
      <InfoRow label="申请人：">{application.agentUserName}</InfoRow>
      <InfoRow label="申请时间：">{application.createTime}</InfoRow>
      <InfoRow label="操作：">
        {operateType === OperateType.up ? '升级金牌店' : '撤销金牌店'}
      </InfoRow>
      <InfoRow label="状态：">
        <StatusBadge of="ownGrade" status={checkStatus} />
      </InfoRow>
      {isRejected && <InfoRow label="拒绝原因：">{application.rejectReason}</InfoRow>}
      <InfoRow label="备注：">{application.remark}</InfoRow>
    </InfoCard>
  )
}
