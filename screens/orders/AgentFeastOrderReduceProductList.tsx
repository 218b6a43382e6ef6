import {type ReactNode, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {type FeastOrderLogItem, feastOrders} from '@/api/feastOrders'
import {BarButton} from '@/components/BarButton'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {SalesType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {inHundredths, lineTotal, totalOf} from '@/core/money'
import {accept} from '@/core/reply'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {EstimateDialog} from '@/parts/goods/EstimateDialog'
import {GoodsPicture, RuledLine} from '@/parts/goods/GoodsLine'
import {LineSign} from '@/parts/goods/LineSign'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

interface Reduction extends FeastOrderLogItem {
  /** How much of it is taken off. */
  subtractCount: number
}

/** Goods gathered to be taken off a sub-order in one go. */
export default function AgentFeastOrderReduceProductList({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderReduceProductList'>) {
  const {id, callback} = route.params
  const [orderItems, setOrderItems] = useState(route.params.orderItems ?? [])
  const [reductions, setReductions] = useState<Reduction[]>([])
  const [asked, ask] = useState<FeastOrderLogItem>()

  const add = (line: FeastOrderLogItem, count: number) =>
    setReductions(now => {
      if (!now.some(each => each.id === line.id)) return [...now, {...line, subtractCount: count}]
      // Sums of fractions carry dust.
      const more = (each: Reduction) => inHundredths(each.subtractCount + count)
      return withFields(now, line.id, each => ({subtractCount: more(each)}))
    })
  const remove = async (line: Reduction) => {
    if (await confirm({title: '提示', message: '是否确认删除该商品', verb: '删除'})) {
      setReductions(now => now.filter(each => each.id !== line.id))
    }
  }
  const clear = async () => {
    if (await confirm({title: '提示', message: '是否清除减单商品', verb: '清除'})) setReductions([])
  }

  /** After a lost answer the goods tell whether they have been taken off. */
  const reload = useAction(async () => {
    callback?.()
    const payload = {feastOrderLogId: id}
    const {feastOrderLogItems} = accept(await run(agentFeastOrder).logDetail(payload))
    setOrderItems(feastOrderLogItems)
    setReductions(now =>
      now.filter(line =>
        feastOrderLogItems.some(({id, count}) => id === line.id && count === line.count),
      ),
    )
  })
  const send = useAction(
    async () => {
      const feastOrderLogItems = reductions.map(line => ({
        id: line.id,
        subtractCount: line.subtractCount,
      }))
      accept(await feastOrders.agent.subtract({id, feastOrderLogItems}))
      void alert('提示', '减单成功').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: {reload}},
  )
  const askToSend = async () => {
    if (reductions.length === 0) return toast.fail('请添加减货商品后提交')
    if (await confirm({title: '提示', message: '是否确认生成宴席减单', verb: '生成'})) await send()
  }

  const rowOf = (line: FeastOrderLogItem, facts: ReactNode[], control: ReactNode) => (
    <RuledLine
      key={line.id}
      picture={
        <GoodsPicture
          url={line.prodImgUrl}
          isFull
          onPress={() => viewPicture(navigation)(line.prodImgUrl)}
        />
      }
      name={line.productName}
      specification={line.specification}
      isGift={line.salesType === SalesType.gift}
      facts={facts}
    >
      {control}
    </RuledLine>
  )
  return (
    <Screen
      title="宴席减单"
      rightView={
        reductions.length > 0 && <BarButton text="清除减单" onPress={() => void clear()} />
      }
    >
      <Page>
        <InfoCard title="订单商品" side={<Total lines={orderItems} />}>
          {orderItems.map(line =>
            rowOf(
              line,
              [
                `数量：${line.count} ${line.unitName}`,
                `价格：￥${line.price}`,
                `小计：￥ ${lineTotal(line.count, line.price)}`,
              ],
              <OutlineButton text="减货" tint={color.brand} onPress={() => ask(line)} />,
            ),
          )}
        </InfoCard>
        <InfoCard
          title="减单预览"
          side={
            <Total
              tint={color.ok}
              lines={reductions.map(({subtractCount, price}) => ({count: subtractCount, price}))}
            />
          }
        >
          {reductions.map(line =>
            rowOf(
              line,
              [
                <Text key="count" style={styles.reduced}>
                  减{line.subtractCount}
                  {line.unitName}/总{line.count}
                  {line.unitName}
                </Text>,
                `￥${line.price}`,
                `减货小计：￥ ${lineTotal(line.subtractCount, line.price)}`,
              ],
              <LineSign
                icon="ios-trash"
                label={`删除${line.productName}`}
                onPress={() => void remove(line)}
              />,
            ),
          )}
        </InfoCard>
        <MainButton text="生成减单" onPress={() => void askToSend()} />
      </Page>
      <EstimateDialog
        visible={asked !== undefined}
        title="编辑减货数量"
        min={0.1}
        onClose={() => ask(undefined)}
        onDone={count => add(asked!, count)}
      />
    </Screen>
  )
}

interface TotalProps {
  lines: {count: number; price: number}[]
  tint?: string
}

const Total = ({lines, tint = color.price}: TotalProps) => (
  <Text style={styles.total}>
    总计：<Text style={[styles.amount, {color: tint}]}>{totalOf(lines).toFixed(2)}</Text> 元
  </Text>
)

const styles = StyleSheet.create({
  reduced: {color: color.ok},
  total: {fontSize: font.m, color: color.soft},
  amount: {fontSize: font.l, fontWeight: 'bold'},
})
