import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {GoodsAndSums} from '@/parts/orders/GoodsAndSums'
import {useOrderActions} from '@/parts/orders/useOrderActions'
import type {ScreenProps} from '../routes'
import {GroupOrderActions} from './GroupOrderActions'
import {MallOrder} from './MallOrder'

/** One group-buy order of the customer: paid and cancelled from here. */
export default function GroupOrderDetail({route}: ScreenProps<'GroupOrderDetail'>) {
  const shown = useRecord(
    async () => {
      const payload = {orderId: route.params.id}
      const order = await run(groupBuy).getGroupOrderDetail(payload)
      const {orderItems} = order
      run(groupBuy).save({orderInfo: order, orderItems})
      return order
    },
    {loading: false, refused: false},
  )
  const actions = useOrderActions(groupBuy, shown)
  const {data: order, retry} = shown
  return (
    <Screen title="团购订单详情" retry={retry}>
      {order && (
        <MallOrder
          order={order}
          title={order.merchantName}
          bar={<GroupOrderActions order={order} actions={actions} />}
        >
          <GoodsAndSums order={order} />
        </MallOrder>
      )}
    </Screen>
  )
}
