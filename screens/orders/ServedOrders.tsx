import type {Id} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {FactRow} from '@/components/Facts'
import {orderSourceMap} from '@/core/codes'
import {run} from '@/models/run'
import type {cookFeastOrder, merchantFeastOrder} from '@/models/servedFeastOrders'
import {headFacts, OrderState} from '@/parts/orders/orderFacts'
import {OrdersByDate} from '@/parts/orders/OrdersByDate'

/** The model of those who follow the feast orders that they serve. */
export type ServingModel = typeof merchantFeastOrder | typeof cookFeastOrder

export const sourceOf = ({orderSource}: FeastOrder) =>
  orderSource ? orderSourceMap[orderSource] : '其他'

interface ServedOrdersProps {
  title: string
  model: ServingModel
  onOpen: (id: Id) => void
}

/** The feast orders that a store or a cook serves. */
export const ServedOrders = ({title, model, onOpen}: ServedOrdersProps) => (
  <OrdersByDate
    title={title}
    load={run(model).getFeastOrderPage}
    row={order => (
      <FactRow
        facts={[
          ...headFacts(order),
          ['服务中心：', order.agentName],
          ['客户地址：', order.addr],
          ['订单来源：', sourceOf(order)],
        ]}
        onPress={() => onOpen(order.id)}
      >
        <OrderState order={order} look="followedOrder" />
      </FactRow>
    )}
  />
)
