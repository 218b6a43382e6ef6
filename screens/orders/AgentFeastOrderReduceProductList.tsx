import {type ReactNode, useRef, useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {type FeastOrderLogItem, feastOrders} from '@/api/feastOrders'
import {BarButton} from '@/components/BarButton'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {SalesType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {inHundredths, totalOf} from '@/core/money'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {EstimateDialog} from '@/parts/goods/EstimateDialog'
import {GoodsLines, GoodsPicture, RuledLine} from '@/parts/goods/GoodsLine'
import {countedLine, growthOf} from '@/parts/goods/growth'
import {LineSign} from '@/parts/goods/LineSign'
import {LineSum} from '@/parts/goods/LineSum'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

/** Goods gathered to be taken off a sub-order in one go. */
export default function AgentFeastOrderReduceProductList({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderReduceProductList'>) {
  const {id, callback} = route.params
  const readLines = async () =>
    (await run(agentFeastOrder).logDetail({feastOrderLogId: id})).feastOrderLogItems
  // The opener has just loaded them and hands them over.
  const given = useRef<FeastOrderLogItem[] | undefined>(route.params.orderItems)
  const shown = useRecord(async () => {
    const lines = given.current ?? (await readLines())
    given.current = undefined
    return lines
  })
  const {data: orderItems, retry} = shown

  /** How much of each line is taken off. */
  const [counts, setCounts] = useState<ReadonlyMap<Id, number>>(new Map())
  /** The line whose quantity is being asked for. */
  const [asked, setAsked] = useState<Id>()
  const add = (count: number) =>
    // 0.1 + 0.2 is not quite 0.3.
    setCounts(new Map(counts).set(asked!, inHundredths((counts.get(asked!) ?? 0) + count)))

  const remove = async (lineId: Id) => {
    const message = '是否确认删除该商品'
    if (!(await confirm({title: '提示', message, verb: '删除'}))) return
    setCounts(new Map([...counts].filter(([id]) => id !== lineId)))
  }
  const clear = async () => {
    const message = '是否清除减单商品'
    if (await confirm({title: '提示', message, verb: '清除'})) setCounts(new Map())
  }

  const create = useCreation(
    (feastOrderLogItems: Reduction[]) => feastOrders.agent.subtract({id, feastOrderLogItems}),
    {
      list: async () => (await readLines()).map(line => countedLine(line.id, line.count)),
      // All are taken off together.
      isMadeOf: (now, lines, before) =>
        lines.some(each => each.id === now.line && growthOf(now, before) === -each.subtractCount),
    },
  )
  const send = useAction(
    async () => {
      if (counts.size === 0) return toast.fail('请添加减货商品后提交')
      const message = '是否确认生成宴席减单'
      if (!(await confirm({title: '提示', message, verb: '生成'}))) return false
      await create(Array.from(counts, ([line, subtractCount]) => ({id: line, subtractCount})))
      void alert('提示', '减单成功').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: {loadAnew: callback, loadInPlace: shown.loadInPlace}},
  )

  if (!orderItems) return <Screen title="宴席减单" retry={retry} />
  const reductions = [...counts].flatMap(([lineId, subtractCount]) => {
    const line = orderItems.find(each => each.id === lineId)
    return line ? {...line, subtractCount} : []
  })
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
      isGone={line.count === 0}
    >
      {control}
    </RuledLine>
  )
  return (
    <Screen
      title="宴席减单"
      rightView={counts.size > 0 && <BarButton text="清除减单" onPress={() => void clear()} />}
    >
      <Page>
        <InfoCard title="订单商品" side={<Total lines={orderItems} />}>
          <GoodsLines>
            {orderItems.map(line =>
              rowOf(
                line,
                [
                  [
                    `数量：${line.count} ${line.unitName}`,
                    `价格：￥${line.price}`,
                    <LineSum key="sum" {...line} />,
                  ],
                ],
                <OutlineButton text="减货" tint={color.brand} onPress={() => setAsked(line.id)} />,
              ),
            )}
          </GoodsLines>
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
          <GoodsLines>
            {reductions.map(line =>
              rowOf(
                line,
                [
                  <Text key="count" style={styles.reduced}>
                    减{line.subtractCount}
                    {line.unitName}/总{line.count}
                    {line.unitName}
                  </Text>,
                  [
                    `￥${line.price}`,
                    <LineSum
                      key="sum"
                      label="减货小计："
                      count={line.subtractCount}
                      price={line.price}
                    />,
                  ],
                ],
                <LineSign
                  icon="ios-trash"
                  label={`删除${line.productName}`}
                  onPress={() => void remove(line.id)}
                />,
              ),
            )}
          </GoodsLines>
        </InfoCard>
        <MainButton text="生成减单" onPress={() => void send()} />
      </Page>
      <EstimateDialog
        visible={asked !== undefined}
        title="编辑减货数量"
        min={0.1}
        onClose={() => setAsked(undefined)}
        onDone={add}
      />
    </Screen>
  )
}

interface Reduction {
  /** The line. */
  id: Id
  subtractCount: number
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
