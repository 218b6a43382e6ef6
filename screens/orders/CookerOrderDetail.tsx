import {StyleSheet, Text} from 'react-native'
import {Card} from '@/components/Card'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {GoodsAndSums} from '@/parts/orders/GoodsAndSums'
import type {ScreenProps} from '../routes'
import {useFeastOrder} from './useFeastOrder'

/** One order that the chef cooks for. */
export default function CookerOrderDetail({route}: ScreenProps<'CookerOrderDetail'>) {
  const {data: order, retry} = useFeastOrder(route.params.id)
  return (
    <Screen title="宴席订单详情" retry={retry}>
      {order && (
        <Page>
          <Card style={styles.part}>
            <Text style={styles.text}>
              {order.realName} {order.cellphone}
            </Text>
            <Text style={styles.text}>
              {order.provinceName}
              {order.cityName}
              {order.districtName}
              {order.addr}
            </Text>
          </Card>
          <Card style={styles.goods}>
            <Text style={styles.merchant}>{order.merchantName}</Text>
            <GoodsAndSums order={order} />
          </Card>
          <Card style={styles.part}>
            <Text style={styles.text}>订单编号：{order.orderNo}</Text>
            <Text style={styles.text}>订单时间：{order.updateTime}</Text>
          </Card>
        </Page>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  part: {paddingVertical: gap.m},
  goods: {paddingTop: gap.m},
  text: {paddingHorizontal: gap.m, fontSize: font.m, lineHeight: 22, color: color.text},
  merchant: {paddingHorizontal: gap.m, fontSize: font.m, fontWeight: 'bold', color: color.text},
})
