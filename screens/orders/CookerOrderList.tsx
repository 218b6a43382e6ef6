import {StyleSheet, Text, View} from 'react-native'
import type {FeastOrder} from '@/api/feastOrders'
import {Card} from '@/components/Card'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'
import {dispatch} from '@/models/store'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import type {ScreenProps} from '../routes'
import {OrderPages} from './OrderPages'

/** The feast orders that the chef cooks for. */
export default function CookerOrderList({route}: ScreenProps<'CookerOrderList'>) {
  return (
    <OrderPages
      title="我的业绩"
      status={route.params?.status}
      load={payload => dispatch({type: 'banquetOrderList/getCookerOrderlist', payload})}
      row={order => <CookedOrder order={order} />}
    />
  )
}

function CookedOrder({order}: {order: FeastOrder}) {
  return (
    <Card>
      <Text style={styles.host}>
        主家：{order.realName} 地址: {order.addr}
      </Text>
      {order.orderItems?.map(({id, prodImgUrl, productName, unitName, count, price}) => (
        <GoodsLine
          key={id}
          picture={<GoodsPicture url={prodImgUrl} size={70} isFull />}
          name={productName}
          facts={[`单位：${unitName}`, `X${count}`]}
        >
          <Text style={styles.price}>￥{price}</Text>
        </GoodsLine>
      ))}
      <View style={styles.foot}>
        <Text style={styles.text}>
          订单金额：<Text style={styles.price}>{money(order.amount, {decimals: null})}</Text>
        </Text>
        <Text style={styles.text}>下单时间：{order.createTime}</Text>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  host: {
    padding: gap.m,
    paddingBottom: 0,
    fontSize: font.m,
    lineHeight: 20,
    fontWeight: 'bold',
    color: color.text,
  },
  price: {fontSize: font.m, color: color.price},
  foot: {
    padding: gap.m,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
  },
  text: {fontSize: font.s, lineHeight: 20, color: color.soft},
})
