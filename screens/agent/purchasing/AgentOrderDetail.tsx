import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {
  agentOrder,
  type PurchaseOrderItem,
  PurchaseStatus,
  PurchaseType,
} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {QuantityDialog} from '@/components/QuantityDialog'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {confirm, toast} from '@/core/dialogs'
import {money} from '@/core/money'
import {withFields} from '@/core/rows'
import {GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import {viewPicture} from '@/parts/photos/viewPicture'
import {counted} from '@/parts/purchases/counted'
import {FeastAmounts, SettlementCard} from '@/parts/purchases/MoneyCards'
import {SupplierCard} from '@/parts/suppliers/PartyCards'
import type {ScreenProps} from '../../routes'
import {PurchaseCard} from './PurchaseCard'

/** One purchase: the agent counts what has come, takes it over and may send some of it back. */
export default function AgentOrderDetail({navigation, route}: ScreenProps<'AgentOrderDetail'>) {
  const {orderId, callback} = route.params
  const record = useRecord(
    async () => {
      const found = await agentOrder.getDetail({orderId})
      // Loaded again after a receipt whose answer was lost, it tells the list below, too.
      callback?.({orderStatus: found.orderStatus})
      return found
    },
    {lost: '❌网络错误，请稍后再试'},
  )
  const {data: order, change} = record
  const [counting, setCounting] = useState<PurchaseOrderItem>()

  const receive = useAction(
    async () => {
      const question = {title: '提示', message: '是否确认收货', verb: '确认'}
      if (!(await confirm(question))) return false
      await agentOrder.updateSignStatus({orderId: order!.id})
      const received = {orderStatus: PurchaseStatus.received}
      change(now => ({...now, ...received}))
      callback?.(received)
      toast.success('确认收货成功')
    },
    {on: record},
  )
  const setCount = useAction(
    async ({id}: PurchaseOrderItem, signCount: number) => {
      await agentOrder.updateSignCount({orderItemId: id, signCount})
      change(now => ({...now, items: withFields(now.items, id, {signCount})}))
      toast.success('更新签收数量成功')
    },
    {on: record},
  )
  if (!order) return <Screen title="订单详情" retry={record.retry} />

  const {orderStatus, orderType} = order
  const hasArrived = orderStatus === PurchaseStatus.shipped
  return (
    <Screen title="订单详情">
      <Page>
        <PurchaseCard order={order}>
          {order.sendTime && <InfoRow label="发货时间：">{order.sendTime}</InfoRow>}
          <FeastAmounts of={order} />
        </PurchaseCard>
        <SupplierCard supplier={order} />
        <SettlementCard of={order} />
        <InfoCard
          title="商品"
          side={
            hasArrived && (
              <OutlineButton text="确认收货" tint={color.brand} onPress={() => void receive()} />
            )
          }
        >
          {order.items.map(item => (
            <BoughtLine
              key={item.id}
              item={item}
              onPicture={() => viewPicture(navigation)(item.prodImgUrl)}
              onCount={
                hasArrived && orderType === PurchaseType.feast ? () => setCounting(item) : undefined
              }
            />
          ))}
        </InfoCard>
        {orderStatus === PurchaseStatus.received && (
          <MainButton
            text="退货"
            onPress={() =>
              navigation.navigate('AgentOrderAddRefond', {
                orderId,
                callback: () => void record.loadInPlace(),
              })
            }
          />
        )}
      </Page>
      <QuantityDialog
        visible={counting !== undefined}
        title="编辑签收数量"
        start={counting?.signCount ?? counting?.sendCount ?? null}
        min={0.01}
        max={999}
        unit={counting?.factoryProductUnitName}
        onClose={() => setCounting(undefined)}
        onDone={signCount => setCount(counting!, signCount)}
      />
    </Screen>
  )
}

interface BoughtLineProps {
  item: PurchaseOrderItem
  onPicture: () => void
  /** Lets the agent correct how much has come. */
  onCount?: () => void
}

function BoughtLine({item, onPicture, onCount}: BoughtLineProps) {
  const {price, sendPrice, sendCount, signCount, refundCount, factoryProductUnitName: unit} = item
  return (
    <RemarkedLine
      picture={<GoodsPicture url={item.prodImgUrl} onPress={onPicture} />}
      name={item.productName}
      specification={item.specification}
      facts={[
        <Text key="price" style={styles.price}>
          {sendPrice ? '发货价：' : '价格：'}
          {money(sendPrice || price, {sign: ''})}
        </Text>,
        [
          counted('采购数：', item.count, unit),
          signCount != null && counted('发货数：', sendCount, unit),
          counted('签收数：', signCount, unit),
        ],
        refundCount != null && (
          <Text key="returned" style={styles.returned}>
            {counted('退货数：', refundCount, unit)}
          </Text>
        ),
      ]}
      remark={item.remark}
    >
      {onCount && <OutlineButton text="修改" tint={color.link} onPress={onCount} />}
    </RemarkedLine>
  )
}

const styles = StyleSheet.create({
  price: {fontWeight: 'bold', color: color.price},
  returned: {color: color.warn},
})
