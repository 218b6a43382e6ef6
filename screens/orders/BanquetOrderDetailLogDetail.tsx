import {ScrollView, StyleSheet} from 'react-native'
import {feastOrders} from '@/api/feastOrders'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {SubOrderCard, SubOrderGoods} from '@/parts/orders/SubOrderCards'
import type {ScreenProps} from '../routes'

/** One sub-order of the customer's feast order. */
export default function Detail({navigation, route}: ScreenProps<'BanquetOrderDetailLogDetail'>) {
  const {id} = route.params
  const {data: detail, retry} = useRecord(
    async () => accept(await feastOrders.cust.logDetail({feastOrderLogId: id})),
    {refused: false},
  )

  return (
    <Screen title="子订单详情" retry={retry}>
      {detail && (
        <ScrollView contentContainerStyle={styles.content}>
          <HostCard order={detail} />
          <StaffCard order={detail} hidesVacant />
          <SubOrderCard subOrder={detail} />
          <SubOrderGoods
            subOrder={detail}
            hidesZeros
            onPicture={url => navigation.navigate('ImageViewer', {images: [{url}], index: 0})}
          />
        </ScrollView>
      )}
    </Screen>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: gap.m},
})
