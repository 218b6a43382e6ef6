import type {Id} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {useCreation} from '@/components/useCreation'

interface Goods {
  /** Tells these goods from the same ones that are added or returned once more. */
  id: Id
  productName: string
  unitName: string
  count: number
}

interface SubOrderOptions<Line> {
  operateType: number
  /** The order that the goods are added to or taken back from. */
  loadOrder: () => Promise<FeastOrder>
  send: (lines: Line[]) => Promise<void>
}

/** Makes a sub-order once, though the answer may be lost: the order has a new one then, of these goods. */
export const useSubOrderCreation = <Line extends Goods>(options: SubOrderOptions<Line>) =>
  useCreation(options.send, {
    list: async () => (await options.loadOrder()).feastOrderLogs,
    isMadeOf({operateType, feastOrderLogItems: made}, lines) {
      const isSame = (one: Omit<Goods, 'id'>, other: Goods) =>
        one.productName === other.productName &&
        one.unitName === other.unitName &&
        one.count === other.count
      return (
        operateType === options.operateType &&
        made.length === lines.length &&
        lines.every(line => made.some(each => isSame(each, line)))
      )
    },
  })
