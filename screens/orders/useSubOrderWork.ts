import {useRef} from 'react'
import type {AgentFeastOrderLog, FeastOrderLog} from '@/api/feastOrders'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {LogStatus, LogType, workable} from '@/core/codes'
import {alert, confirm, prompt} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'

/** Somebody wants to add its goods, and nobody has decided about them yet. */
export const isInAudit = ({orderStatus, operateType, operateStatus}: FeastOrderLog) =>
  workable.has(orderStatus) && operateType === LogType.added && operateStatus === LogStatus.inAudit

interface SubOrderWorkOptions extends Pick<ScreenProps<'AgentFeastOrderLogDetail'>, 'navigation'> {
  subOrder: LoadedRecord<AgentFeastOrderLog>
  /** Loads it again. */
  onAudited: () => Promise<void>
  /** All its take bills have been confirmed. */
  onConfirmed: () => void
}

/** What agents decide about a sub-order: whether it counts, and who delivers it. */
export function useSubOrderWork(options: SubOrderWorkOptions) {
  const {subOrder, navigation, onAudited, onConfirmed} = options
  const {data} = subOrder
  const on = {on: subOrder}

  const audit = async (result: {operateStatus: number; rejectReason?: string}, message: string) => {
    await run(agentFeastOrder).auditAddLog({feastOrderLogId: data!.id, ...result})
    void alert('提示', message)
    await onAudited()
  }
  const approve = useAction(async () => {
    const question = {title: '提示', message: '是否确定审核通过', verb: '审核通过'}
    if (!(await confirm(question))) return false
    await audit({operateStatus: LogStatus.approved}, '审核成功')
  }, on)
  /** Stays for the next press if the server doesn't get it. */
  const reason = useRef('')
  const reject = useAction(async () => {
    const rejectReason = await prompt('审核拒绝', '拒绝原因', reason.current, '请输入拒绝原因')
    if (rejectReason === undefined) return false
    reason.current = rejectReason
    await audit({operateStatus: LogStatus.rejected, rejectReason}, '操作成功')
  }, on)

  const split = useAction(async () => {
    if (!data) return false
    if (!(await confirm({title: '提示', message: '是否生成预览提货单', verb: '生成'}))) return false
    await run(agentFeastOrder).createTakeBillPreview({feastOrderLogId: data.id})
    const params = {logId: data.id, callback: onConfirmed}
    void alert('提示', '生成预览提货单成功', '查看预览提货单').then(() =>
      navigation.navigate('AgentFeastTakeBillPreview', params),
    )
  }, on)
  return {approve, reject, split}
}
