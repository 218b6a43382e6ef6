import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {GoodsAndSums} from '@/parts/orders/GoodsAndSums'
import type {ScreenProps} from '../routes'
import {MallOrder} from './MallOrder'

/** One parcel that the customer has paid for in points. */
export default function PointsOrderDetail({route}: ScreenProps<'PointsOrderDetail'>) {
  const {data: order, retry} = useRecord(
    async () => {
      const payload = {orderId: route.params.id}
      return (await run(points).getPointsOrderDetail(payload)).order
    },
    {loading: false, refused: false},
  )
  return (
    <Screen title="订单详情" retry={retry}>
      {order && (
        <MallOrder order={order} title="订单商品信息">
          <GoodsAndSums
            order={{
              amount: order.integralCount,
              orderItems: order.items.map(({id, imgUrl, productName, count, integralCount}) => ({
                id,
                prodImgUrl: imgUrl,
                productName: shorten(productName),
                price: integralCount,
                count,
              })),
            }}
            write={points => `${points}积分`}
          />
        </MallOrder>
      )}
    </Screen>
  )
}

const shorten = (name: string) => (name.length > 17 ? `${name.slice(0, 17)}...` : name)
