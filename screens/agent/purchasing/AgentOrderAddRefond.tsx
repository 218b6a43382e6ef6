import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {agentOrder, type PurchaseOrderItem} from '@/api/purchaseOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {QuantityDialog} from '@/components/QuantityDialog'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {confirm, toast} from '@/core/dialogs'
import {GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import {countedLine, growthOf} from '@/parts/goods/growth'
import {viewPicture} from '@/parts/photos/viewPicture'
import {counted} from '@/parts/purchases/counted'
import type {ScreenProps} from '../../routes'
import {leftToReturn} from './leftToReturn'
import {PurchaseCard} from './PurchaseCard'

/** Goods of a received order are counted out to go back to their supplier. */
export default function AgentOrderAddRefond({
  navigation,
  route,
}: ScreenProps<'AgentOrderAddRefond'>) {
  const {orderId, callback} = route.params
  const readOrder = () => agentOrder.getDetail({orderId})
  const record = useRecord(readOrder, {lost: '❌网络错误，请稍后再试'})
  const order = record.data
  const [counts, setCounts] = useState<ReadonlyMap<Id, number>>(new Map())
  const [counting, setCounting] = useState<PurchaseOrderItem>()

  const create = useCreation((items: Counted[]) => agentOrder.createRefund({id: orderId, items}), {
    list: async () =>
      (await readOrder()).items.map(({id, refundCount}) => countedLine(id, refundCount)),
    // All go back together.
    isMadeOf: (now, items, before) =>
      items.some(({id, refundCount}) => id === now.line && growthOf(now, before) === refundCount),
  })

  const file = useAction(
    async () => {
      const items = order!.items.flatMap(({id}) => {
        const refundCount = counts.get(id)
        return refundCount === undefined ? [] : {id, refundCount}
      })
      if (items.length === 0) return toast.fail('请录入退货数量，再申请退货')
      if (!(await confirm({title: '提示', message: '是否确认退货', verb: '确认'}))) return false
      await create(items)
      toast.success('确认退货成功')
      callback?.()
      navigation.goBack()
    },
    {on: {loadAnew: callback, loadInPlace: record.loadInPlace}},
  )
  if (!order) return <Screen title="申请退款" retry={record.retry} />

  const setCount = (item: PurchaseOrderItem, refundCount: number) => {
    const most = leftToReturn(item)
    if (refundCount > most) {
      return toast.fail(`商品[${item.productName}]最多退货${most} ${item.factoryProductUnitName}`)
    }
    setCounts(new Map(counts).set(item.id, refundCount))
  }
  return (
    <Screen title="申请退款">
      <Page>
        <PurchaseCard order={order}>
          <InfoRow label="供应商名称：">{order.factoryName}</InfoRow>
        </PurchaseCard>
        <InfoCard title="商品">
          {order.items.map(item => {
            const {id, prodImgUrl, factoryProductUnitName: unit} = item
            return (
              <RemarkedLine
                key={id}
                picture={
                  <GoodsPicture
                    url={prodImgUrl}
                    onPress={() => viewPicture(navigation)(prodImgUrl)}
                  />
                }
                name={item.productName}
                specification={item.specification}
                facts={[
                  <Text key="now" style={styles.now}>
                    {counted('退货数：', counts.get(id) ?? 0, unit)}
                  </Text>,
                  [
                    counted('发货数：', item.sendCount, unit),
                    counted('签收数：', item.signCount, unit),
                    counted('已退货数：', item.refundCount, unit),
                    unit && counted('采购数：', item.count, unit),
                  ],
                ]}
                remark={item.remark}
              >
                <OutlineButton text="退货" tint={color.link} onPress={() => setCounting(item)} />
              </RemarkedLine>
            )
          })}
        </InfoCard>
        <MainButton text="申请退货" onPress={() => void file()} />
      </Page>
      <QuantityDialog
        visible={counting !== undefined}
        title="输入退货数量"
        start={(counting && counts.get(counting.id)) ?? 0}
        min={0.1}
        max={9999}
        unit={counting?.factoryProductUnitName}
        onClose={() => setCounting(undefined)}
        onDone={refundCount => setCount(counting!, refundCount)}
      />
    </Screen>
  )
}

interface Counted {
  id: Id
  refundCount: number
}

const styles = StyleSheet.create({
  now: {color: color.price},
})
