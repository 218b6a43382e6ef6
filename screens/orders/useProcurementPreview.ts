import type {Id} from '@/api/common'
import type {AgentFeastOrderLog} from '@/api/feastOrders'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {alert, confirm} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'

/**
 * Makes the preview in which the goods of a confirmed bill are ordered: out of the agent's
 * warehouse, or from their supplier.
 */
export function useProcurementPreview(
  subOrder: LoadedRecord<AgentFeastOrderLog>,
  navigation: ScreenProps<'AgentFeastOrderLogDetail'>['navigation'],
) {
  return useAction(
    async (takeBillId: Id) => {
      const takeBill = subOrder.data?.feastTakeBills.find(({id}) => id === takeBillId)
      if (!takeBill) return false
      const isStocked = Boolean(takeBill.repositoryId)
      const message = `是否确认生成${isStocked ? '调拨' : '采购'}预览单`
      if (!(await confirm({title: '提示', message, verb: '生成'}))) return false
      const params = {logId: subOrder.data!.id, callback: () => void subOrder.loadAnew()}
      if (isStocked) return navigation.navigate('agentRepoAllocaitonPreview', {takeBill, ...params})
      const orderId = await run(agentFeastOrder).createAgentReserveOrder({takeBillId})
      const purchase = {orderId, distributionInfo: takeBill, ...params}
      void alert('提示', '生成预览采购单成功', '去确认采购预览单').then(() =>
        navigation.navigate('agentReserveOrderPreview', purchase),
      )
    },
    {on: subOrder},
  )
}
