import {StyleSheet, Text} from 'react-native'
import {color, font} from '@/components/theme'
import {ownOrderStatusMap} from '@/core/codes'
import {money} from '@/core/money'
import {banquetOrderList} from '@/models/banquetOrderList'
import {run} from '@/models/run'
import {OrderSum, OrderCard} from '@/parts/orders/OrderCard'
import {OrderPages} from '@/parts/orders/OrderPages'
import {useOrderPages} from '@/parts/orders/useOrderPages'
import type {ScreenProps} from '../routes'

/** The feast orders that the chef cooks for. */
export default function CookerOrderList({route}: ScreenProps<'CookerOrderList'>) {
  const orders = useOrderPages(run(banquetOrderList).getCookerOrderlist, {
    status: route.params?.status,
    keep: rows => run(banquetOrderList).save({banquetOrderList: rows}),
  })
  return (
    <OrderPages
      title="我的业绩"
      tabs={ownOrderStatusMap}
      orders={orders}
      row={order => (
        <OrderCard
          title={`主家：${order.realName} 地址：${order.addr}`}
          lines={order.orderItems.map(line => ({
            ...line,
            imgUrl: line.prodImgUrl,
            price: `￥${line.price}`,
          }))}
        >
          <OrderSum label="订单金额：">{money(order.amount, {decimals: null})}</OrderSum>
          <Text style={styles.time}>下单时间：{order.createTime}</Text>
        </OrderCard>
      )}
    />
  )
}

const styles = StyleSheet.create({
  time: {fontSize: font.s, lineHeight: 20, color: color.soft},
})
