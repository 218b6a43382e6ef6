import {ScrollView, StyleSheet} from 'react-native'
import {feastOrders} from '@/api/feastOrders'
import {InfoCard, PersonRow} from '@/components/InfoCard'
import {Screen} from '@/components/Screen'
import {gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'
import {HostCard} from '@/parts/orders/HostCard'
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
          <InfoCard title="业务员">
            {detail.handlePerson && (
              <PersonRow
                label="业务员："
                name={detail.handlePersonName}
                number={detail.handlePersonPhone}
              />
            )}
            {detail.distributorName && (
              <PersonRow
                label="配送员："
                name={detail.distributorRealName}
                number={detail.distributorPhone}
              />
            )}
            {detail.cookerId && (
              <PersonRow
                label="厨师："
                name={detail.cookerName || '暂无姓名'}
                number={detail.cookerCellphone}
              />
            )}
          </InfoCard>
          <SubOrderCard subOrder={detail} />
          <SubOrderGoods
            subOrder={detail}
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
