import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {Id} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoCard, InfoRow, PhoneRow} from '@/components/InfoCard'
import {bottomInset} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {color, font, gap, radius} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {OrderStatus} from '@/core/codes'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'
import {HostCard} from '@/parts/orders/HostCard'
import {OrderedGoods} from '@/parts/orders/OrderedGoods'
import {SubOrdersCard} from '@/parts/orders/SubOrdersCard'
import {usePayment} from '@/parts/orders/usePayment'
import type {ScreenProps} from '../routes'
import {useFeastOrder} from './useFeastOrder'

/** One feast order of the customer: paid, cancelled and added to from here. */
export default function BanquetOrderDetail({navigation, route}: ScreenProps<'BanquetOrderDetail'>) {
  const {data: order, load, retry} = useFeastOrder(route.params.id)
  const pay = usePayment('banquetOrderDetail', load)
  const cancel = useAction(
    async (orderId: Id) => {
      accept(await dispatch({type: 'banquetOrderDetail/cancaleOrder', payload: {orderId}}))
      toast.info('订单已取消', 2)
      await load()
    },
    {loading: false, refused: false},
  )
  if (!order) return <Screen title="宴席订单详情" retry={retry} />

  const {id, orderStatus} = order
  const isClosed = orderStatus === OrderStatus.cancelled || orderStatus === OrderStatus.done
  const addGoods = () => navigation.navigate('BanquetOrderDetailAddProd', {id, callback: load})
  return (
    <Screen
      title="宴席订单详情"
      rightView={
        !isClosed && (
          <Button style={styles.add} onPress={addGoods}>
            <Icon name="ios-add" size={22} color="#fff" />
            <Text style={styles.addText}>加单</Text>
          </Button>
        )
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <HostCard order={order}>
          <InfoRow label="到货时间：">{order.arrivalTime}</InfoRow>
          <InfoRow label="冰箱数：">{`${order.fridgeCount ?? ''}台`}</InfoRow>
          <InfoRow label="帐篷数：">{`${order.tentCount ?? ''}个`}</InfoRow>
        </HostCard>
        <InfoCard title="服务中心">
          <InfoRow label="服务中心：">{order.agentName}</InfoRow>
          <InfoRow label="地址：">{order.agentAddr}</InfoRow>
          <PhoneRow label="电话：" number={order.agentCellphone} />
        </InfoCard>
        {order.merchantId && (
          <InfoCard title="服务点">
            <InfoRow label="服务点：">{order.merchantName}</InfoRow>
            <InfoRow label="地址：">{order.merchantAddr}</InfoRow>
            <PhoneRow label="电话：" number={order.merchantCellphone} />
          </InfoCard>
        )}
        {order.cookerId && (
          <InfoCard title="厨师">
            <InfoRow label="厨师：">{order.cookerName}</InfoRow>
            <PhoneRow label="电话：" number={order.cookerCellphone} />
          </InfoCard>
        )}
        <SubOrdersCard
          subOrders={order.feastOrderLogs}
          onPress={subOrder =>
            navigation.navigate('BanquetOrderDetailLogDetail', {id: subOrder.id})
          }
        />
        <View style={styles.goods}>
          <OrderedGoods order={order} />
          <Text style={styles.remark}>订单备注：{order.remark}</Text>
        </View>
      </ScrollView>
      <Actions order={order} onPay={() => void pay(id)} onCancel={() => void cancel(id)} />
    </Screen>
  )
}

interface ActionsProps {
  order: FeastOrder
  onPay: () => void
  onCancel: () => void
}

/** What the order's status lets the customer do, or a word on it. */
function Actions({order: {orderStatus, depositAmount}, onPay, onCancel}: ActionsProps) {
  const isOpen = orderStatus < OrderStatus.shipped
  const isSigned = orderStatus === OrderStatus.signed
  const isCancelled = orderStatus === OrderStatus.cancelled
  if (!isOpen && !isSigned && !isCancelled) return null
  return (
    <View style={styles.actions}>
      {orderStatus === OrderStatus.unpaid && Number(depositAmount) > 0 && (
        <OutlineButton text="支付" tint={color.brand} style={styles.action} onPress={onPay} />
      )}
      {isOpen && (
        <OutlineButton text="取消" tint={color.link} style={styles.action} onPress={onCancel} />
      )}
      {isSigned && <OutlineButton text="确认收货" style={styles.action} />}
      {isCancelled && <OutlineButton text="已取消" tint={color.hint} style={styles.action} />}
    </View>
  )
}

const styles = StyleSheet.create({
  add: {flexDirection: 'row', alignItems: 'center', gap: 2},
  addText: {fontSize: font.m, color: '#fff'},
  content: {paddingBottom: gap.m},
  goods: {
    margin: gap.m,
    marginBottom: 0,
    borderRadius: radius.m,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  remark: {
    padding: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    fontSize: font.m,
    lineHeight: 20,
    color: color.faint,
  },
  actions: {
    height: 50 + bottomInset,
    paddingBottom: bottomInset,
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  action: {minWidth: 88, height: 34},
})
