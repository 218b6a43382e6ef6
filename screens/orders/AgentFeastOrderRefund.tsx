import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type FeastProductUnit, assortment} from '@/api/assortment'
import type {Id} from '@/api/common'
import {feastOrders} from '@/api/feastOrders'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Picker} from '@/components/Picker'
import {QuantityDialog} from '@/components/QuantityDialog'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {useTelling} from '@/components/useTelling'
import {LogType} from '@/core/codes'
import {alert, toast} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {GoodsLines} from '@/parts/goods/GoodsLine'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {CountedLine} from './CountedGoods'
import {useSubOrderCreation} from './useSubOrderCreation'

interface Return {
  unit: FeastProductUnit
  count: number
}

interface ReturnedLine extends Return {
  id: Id
  productName: string
  unitName: string
}

/** Goods of an order that its family gives back. */
export default function AgentFeastOrderRefund({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderRefund'>) {
  const {id, callback} = route.params
  const [returns, setReturns] = useState<Record<Id, Return | undefined>>({})
  /** The line whose quantity is being asked for, in its unit. */
  const [asked, setAsked] = useState<{line: Id; unit: FeastProductUnit}>()
  const loadOrder = () => run(agentFeastOrder).detail({feastOrderId: id})
  const create = useSubOrderCreation({
    operateType: LogType.returned,
    loadOrder,
    send: (lines: ReturnedLine[]) =>
      feastOrders.agent.refundApiV2({
        id,
        orderItems: lines.map(({id: lineId, count, unit}) => ({
          id: lineId,
          returnCount: count,
          refundFeastProductUnitId: unit.id,
        })),
      }),
  })
  const shown = useRecord(loadOrder, {refused: false})
  const send = useAction(
    async () => {
      const lines = (shown.data?.orderItems ?? []).flatMap(({id: line, productName}) => {
        const pending = returns[line]
        if (!pending?.count) return []
        return {...pending, id: line, productName, unitName: pending.unit.productUnitName}
      })
      if (lines.length === 0) return toast.fail('请输入退货数量')
      await create(lines)
      void alert('提示', '退货成功', '返回上一页').then(() => {
        callback?.()
        navigation.goBack()
      })
    },
    {on: {loadAnew: callback, loadInPlace: shown.loadInPlace}},
  )

  const {data: order, retry} = shown
  if (!order) return <Screen title="宴席订单退货" retry={retry} />
  return (
    <Screen title="宴席订单退货">
      <Page>
        <HostCard order={order} />
        <StaffCard order={order} />
        <InfoCard title="订单商品">
          <GoodsLines>
            {order.orderItems.map((line, index) => {
              const pending = returns[line.id]
              return (
                <CountedLine
                  key={line.id}
                  line={line}
                  position={index + 1}
                  plan={
                    <Text key="plan" style={styles.plan}>
                      退货数：{pending?.count ?? 0} {pending?.unit.productUnitName ?? line.unitName}
                    </Text>
                  }
                  onPicture={viewPicture(navigation)}
                >
                  <UnitPicker
                    productId={line.feastProductId}
                    onPick={unit => setAsked({line: line.id, unit})}
                  />
                </CountedLine>
              )
            })}
          </GoodsLines>
        </InfoCard>
        <MainButton text="提交" onPress={() => void send()} />
      </Page>
      <QuantityDialog
        visible={asked !== undefined}
        title="编辑退货数量"
        unit={asked?.unit.productUnitName}
        min={0}
        start={(asked && returns[asked.line]?.count) ?? 0}
        onClose={() => setAsked(undefined)}
        onDone={count =>
          setReturns(now => {
            const {line, unit} = asked!
            return {...now, [line]: {unit, count}}
          })
        }
      />
    </Screen>
  )
}

interface UnitPickerProps {
  productId: Id
  onPick: (unit: FeastProductUnit) => void
}

/** Asks in which of its product's units a line is given back. */
function UnitPicker({productId, onPick}: UnitPickerProps) {
  const [units, setUnits] = useState<FeastProductUnit[]>([])
  const tell = useTelling({refused: ({msg}) => toast.fail(`加载仓库错误：${msg}`)})
  const load = () =>
    tell(async () => {
      const ask = {feastProductId: productId}
      setUnits(await assortment.agent.getFeastProductUnits(ask))
    })
  return (
    <Picker
      title="选择退货单位"
      verb="选择"
      options={units.map(unit => ({label: unit.productUnitName, value: unit.id}))}
      onOpen={() => void load()}
      onPick={({value}) => onPick(units.find(unit => unit.id === value)!)}
    >
      <OutlineButton text="退货" tint={color.brand} />
    </Picker>
  )
}

const styles = StyleSheet.create({
  plan: {fontSize: font.m, lineHeight: 22, color: color.price},
})
