import type {Id} from '@/api/common'
import {useCreation} from '@/components/useCreation'
import {TakeStatus} from '@/core/codes'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'

interface ProcurementOptions<Order> {
  /** The sub-order and its take bill whose goods are got. */
  logId: Id
  billId: Id | undefined
  send: (order: Order) => Promise<void>
}

/** Orders the goods of a take bill once, though the answer may be lost: the bill no longer waits for them then. */
export const useProcurement = <Order>({logId, billId, send}: ProcurementOptions<Order>) =>
  useCreation(send, {
    async list() {
      const ask = {feastOrderLogId: logId}
      const {feastTakeBills} = await run(agentFeastOrder).logDetail(ask)
      return feastTakeBills.filter(({takeStatus}) => takeStatus !== TakeStatus.toBuy)
    },
    isMadeOf: ({id}) => id === billId,
  })
