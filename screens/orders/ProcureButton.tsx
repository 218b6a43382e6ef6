import type {AgentFeastOrderLog} from '@/api/feastOrders'
import type {FeastTakeBill} from '@/api/takeBills'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {TakeStatus, workable} from '@/core/codes'
import {alert, confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'

interface ProcureButtonProps extends Pick<ScreenProps<'AgentFeastOrderLogDetail'>, 'navigation'> {
  bill: FeastTakeBill
  subOrder: LoadedRecord<AgentFeastOrderLog>
  /** The goods may have been ordered. */
  callback: () => void
}

/** Gets the goods of a confirmed bill: out of the agent's warehouse or from their supplier. */
export function ProcureButton({bill, subOrder, callback, navigation}: ProcureButtonProps) {
  const buy = useAction(
    async () => {
      const payload = {takeBillId: bill.id}
      const orderId = accept(await run(agentFeastOrder).createAgentReserveOrder(payload))
      if (!navigation.isFocused()) return
      const params = {orderId, distributionInfo: bill, callback}
      void alert('提示', '生成预览采购单成功', '去确认采购预览单').then(() =>
        navigation.navigate('agentReserveOrderPreview', params),
      )
    },
    {on: subOrder},
  )
  const isOpen = workable.has(subOrder.data!.orderStatus)
  if (!isOpen || bill.takeStatus !== TakeStatus.toBuy) return null

  const isStocked = Boolean(bill.repositoryId)
  const ask = async () => {
    const message = `是否确认生成${isStocked ? '调拨' : '采购'}预览单`
    if (!(await confirm({title: '提示', message, verb: '生成'}))) return
    if (isStocked) navigation.navigate('agentRepoAllocaitonPreview', {takeBill: bill, callback})
    else await buy()
  }
  return (
    <OutlineButton
      text={isStocked ? '去调拨' : '去采购'}
      tint={color.brand}
      onPress={() => void ask()}
    />
  )
}
