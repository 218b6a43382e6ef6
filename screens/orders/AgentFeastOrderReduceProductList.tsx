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
import {withOpener} from '@/components/withOpener'
import {SalesType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {inHundredths, totalOf} from '@/core/money'
import {accept} from '@/core/reply'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {EstimateDialog} from '@/parts/goods/EstimateDialog'
import {GoodsLines, GoodsPicture, RuledLine} from '@/parts/goods/GoodsLine'
import {LineSign} from '@/parts/goods/LineSign'
import {LineSum} from '@/parts/goods/LineSum'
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
  const readLines = async () =>
    accept(await run(agentFeastOrder).logDetail({feastOrderLogId: id})).feastOrderLogItems
  const reduction = useCreation(
    async (lines: Reduction[]) => {
      const feastOrderLogItems = lines.map(line => ({
        id: line.id,
        subtractCount: line.subtractCount,
      }))
      accept(await feastOrders.agent.subtract({id, feastOrderLogItems}))
    },
    {
      list: async () =>
        (await readLines()).map(({id: line, count}) => ({id: `${line} ${count}`, line, count})),
      // All are taken off together.
      isMadeOf: ({line, count}, lines) =>
        lines.some(
          each => each.id === line && inHundredths(each.count - each.subtractCount) === count,
        ),
    },
  )
  const finish = () =>
    void alert('提示', '减单成功').then(() => {
      navigation.goBack()
      callback?.()
    })
  // The opener has just loaded them and hands them over.
  const given = useRef<FeastOrderLogItem[] | undefined>(route.params.orderItems)
  const shown = useRecord(async () => {
    if (await reduction.findLost()) finish()
    const lines = given.current ?? (await readLines())
    given.current = undefined
    return lines
  })
  const {data: orderItems, retry} = shown

  const [gathered, setGathered] = useState<Reduction[]>([])
  // After a lost answer, what has been taken off already doesn't wait for it any more.
  const reductions = gathered.filter(each =>
    orderItems?.some(line => line.id === each.id && line.count === each.count),
  )
  /** The line whose quantity is being asked for. */
  const [asked, setAsked] = useState<Id>()
  const add = (count: number) => {
    const line = orderItems!.find(({id: lineId}) => lineId === asked)!
    // 0.1 + 0.2 is not quite 0.3.
    const more = (each: Reduction) => inHundredths(each.subtractCount + count)
    setGathered(
      reductions.some(each => each.id === asked)
        ? withFields(reductions, line.id, each => ({subtractCount: more(each)}))
        : [...reductions, {...line, subtractCount: count}],
    )
  }

  const remove = async (lineId: Id) => {
    const message = '是否确认删除该商品'
    if (!(await confirm({title: '提示', message, verb: '删除'}))) return
    setGathered(now => now.filter(line => line.id !== lineId))
  }
  const clear = async () => {
    const message = '是否清除减单商品'
    if (await confirm({title: '提示', message, verb: '清除'})) setGathered([])
  }

  const send = useAction(
    async () => {
      if (reductions.length === 0) return toast.fail('请添加减货商品后提交')
      const message = '是否确认生成宴席减单'
      if (!(await confirm({title: '提示', message, verb: '生成'}))) return false
      await reduction.create(reductions)
      finish()
    },
    {on: withOpener(shown, callback)},
  )

  if (!orderItems) return <Screen title="宴席减单" retry={retry} />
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
      rightView={
        reductions.length > 0 && <BarButton text="清除减单" onPress={() => void clear()} />
      }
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
