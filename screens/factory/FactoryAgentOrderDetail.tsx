import {useState} from 'react'
import {factoryAgentOrder, PurchaseStatus, PurchaseType} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import type {Texts} from '@/core/codes'
import {alert, confirm} from '@/core/dialogs'
import {money} from '@/core/money'
import {ContactCard} from '@/parts/orders/ContactCard'
import {viewPicture} from '@/parts/photos/viewPicture'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'
import {DeliveryCard, WaybillCard} from './DeliveryCards'
import {SoldLine} from './SoldLine'
import {SendingDialogs, useSending} from './useSending'
import {noWaybill, WaybillForm} from './WaybillForm'

const typeTexts: Texts<typeof PurchaseType> = {10: '普通采购单', 20: '宴席采购单'}

/** One agent's order: the supplier settles what he sends, at which price, and sends it. */
export default function FactoryAgentOrderDetail({
  navigation,
  route,
}: ScreenProps<'factoryAgentOrderDetail'>) {
  const {orderId, callback} = route.params
  const record = useRecord(() => factoryAgentOrder.getDetail({orderId}))
  const {data: order, change} = record
  const [waybill, setWaybill] = useState(noWaybill)
  const sending = useSending(record)

  const isFeast = order?.orderType === PurchaseType.feast
  const ship = useAction(
    async () => {
      if (!(await confirm({title: '提示', message: '是否确认发货', verb: '发货'}))) return false
      const {updateSendStatus, updateCommonAgentOrderSendStatus} = factoryAgentOrder
      const ask = {orderId: order!.id}
      await (isFeast
        ? updateSendStatus(ask)
        : updateCommonAgentOrderSendStatus({...ask, ...waybill}))
      change(now => ({...now, orderStatus: PurchaseStatus.shipped}))
      void alert('提示', '发货成功')
      callback?.()
      // The server has set the time and the quantities, and keeps the waybill.
      void record.loadInPlace()
    },
    {on: withOpener(record, callback)},
  )
  if (!order) return <Screen title="订单详情" retry={record.retry} />

  const view = viewPicture(navigation)
  const {orderStatus, feastRealName, feastOrderNo} = order
  const isUnsent = orderStatus === PurchaseStatus.unpaid || orderStatus === PurchaseStatus.toShip
  const canShip = isFeast ? orderStatus === PurchaseStatus.toShip : isUnsent
  return (
    <Screen title="订单详情">
      <KeyboardScroll>
        <InfoCard title="订单信息">
          <InfoRow label="订单号：">{order.orderNo}</InfoRow>
          <InfoRow label="订单金额：" tint={color.ok}>
            {money(order.amount, {sign: '', zero: ''})}
          </InfoRow>
          <InfoRow label="订单状态：">
            <StatusBadge of="purchase" status={orderStatus} />
          </InfoRow>
          <InfoRow label="订单类型：">{typeTexts[order.orderType]}</InfoRow>
          <InfoRow label="下单时间：">{order.createTime}</InfoRow>
          <InfoRow label="提货时间：">{order.pickUpTime}</InfoRow>
          <InfoRow label="发货时间：">{order.sendTime}</InfoRow>
          {feastRealName && <InfoRow label="主家姓名：">{feastRealName}</InfoRow>}
          {feastOrderNo && <InfoRow label="宴席单号：">{feastOrderNo}</InfoRow>}
        </InfoCard>
        <ContactCard
          title="代理商信息"
          nameLabel="代理商："
          name={order.agentName}
          addr={order.agentAddress}
          number={order.agentCellphone}
        />
        <ContactCard
          title="收货人信息"
          nameLabel="姓名："
          name={order.agentRealName}
          addr={order.addr}
          number={order.cellphone}
        />
        <DeliveryCard
          order={order}
          onPlace={place => navigation.navigate('MapPointViewer', place)}
        />
        <WaybillCard waybill={order.agentOrderLogistic} onPicture={view} />
        <InfoCard title="商品信息">
          {order.items.map(item => (
            <SoldLine
              key={item.id}
              item={item}
              onPicture={() => view(item.prodImgUrl)}
              onEdit={isUnsent ? what => sending.edit({what, item}) : undefined}
            />
          ))}
        </InfoCard>
        {canShip && !isFeast && (
          <WaybillForm waybill={waybill} onChange={setWaybill} onPicture={view} />
        )}
        {canShip && <MainButton text="发货" onPress={() => void ship()} />}
      </KeyboardScroll>
      <SendingDialogs sending={sending} />
    </Screen>
  )
}
