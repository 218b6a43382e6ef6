import {StyleSheet, Text} from 'react-native'
import {BarButton} from '@/components/BarButton'
import {Card} from '@/components/Card'
import {InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {cancellable, extendable, OrderStatus} from '@/core/codes'
import {banquetOrderDetail} from '@/models/banquetOrderDetail'
import {ContactCard} from '@/parts/orders/ContactCard'
import {GoodsAndSums} from '@/parts/orders/GoodsAndSums'
import {HostCard} from '@/parts/orders/HostCard'
import {OwnOrderActions} from '@/parts/orders/OwnOrderActions'
import {SubOrderRows} from '@/parts/orders/SubOrderRows'
import {useOrderActions} from '@/parts/orders/useOrderActions'
import type {ScreenProps} from '../routes'
import {ServerCards} from './ServerCards'
import {useFeastOrder} from './useFeastOrder'

/** One feast order of the customer: paid, cancelled and added to from here. */
export default function BanquetOrderDetail({navigation, route}: ScreenProps<'BanquetOrderDetail'>) {
  const shown = useFeastOrder(route.params.id, route.params.callback)
  const {pay, cancel} = useOrderActions(banquetOrderDetail, shown)
  const {data: order, loadAnew, retry} = shown
  if (!order) return <Screen title="宴席订单详情" retry={retry} />

  const {id, orderStatus} = order
  const addGoods = () => navigation.navigate('BanquetOrderDetailAddProd', {id, callback: loadAnew})
  return (
    <Screen
      title="宴席订单详情"
      rightView={
        extendable.has(orderStatus) && <BarButton icon="ios-add" text="加单" onPress={addGoods} />
      }
    >
      <Page
        bar={
          <OwnOrderActions
            orderStatus={orderStatus}
            canPay={orderStatus === OrderStatus.unpaid && Number(order.depositAmount) > 0}
            canCancel={cancellable.has(orderStatus)}
            onPay={() => void pay(id)}
            onCancel={() => void cancel(id)}
          />
        }
      >
        <HostCard order={order}>
          <InfoRow label="到货时间：">{order.arrivalTime}</InfoRow>
          <InfoRow label="冰箱数：">{`${order.fridgeCount ?? ''}台`}</InfoRow>
          <InfoRow label="帐篷数：">{`${order.tentCount ?? ''}个`}</InfoRow>
        </HostCard>
        <ServerCards
          order={order}
          centreLabel="服务中心："
          storeTitle="服务点"
          storeLabel="服务点："
        />
        {Boolean(order.cookerId) && (
          <ContactCard
            title="厨师"
            nameLabel="厨师："
            name={order.cookerName}
            number={order.cookerCellphone}
          />
        )}
        <SubOrderRows
          subOrders={order.feastOrderLogs}
          onPress={subOrder =>
            navigation.navigate('BanquetOrderDetailLogDetail', {id: subOrder.id})
          }
        />
        <Card>
          <GoodsAndSums order={order} />
          {order.remark ? <Text style={styles.remark}>订单备注：{order.remark}</Text> : null}
        </Card>
      </Page>
    </Screen>
  )
}

const styles = StyleSheet.create({
  remark: {
    padding: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    fontSize: font.m,
    lineHeight: 20,
    color: color.faint,
  },
})
