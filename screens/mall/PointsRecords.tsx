import {StyleSheet, Text, View} from 'react-native'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import type {PageAsk} from '@/core/reply'
import {points} from '@/models/points'
import {run} from '@/models/run'

const directions = {
  in: {ioType: 0, title: '积分收入明细', heads: ['积分增加', '时间', '来源'], sign: '+'},
  out: {ioType: 1, title: '积分支出明细', heads: ['积分支出', '时间', '原因'], sign: '-'},
}

/** How the customer's points came or went. */
export function PointsRecords({direction}: {direction: keyof typeof directions}) {
  const {ioType, title, heads, sign} = directions[direction]
  const changes = usePaged(
    (payload: PageAsk & {ioType: number}) => run(points).getPointschange(payload),
    {ioType, pageSize: 20},
    {refused: false},
  )
  return (
    <Screen title={title}>
      <Row cells={heads} isHead />
      <PagedList
        list={changes}
        row={({integralCount, createTime, itemType}) => (
          <Row cells={[`${sign}${integralCount}`, createTime, itemType.itemName]} />
        )}
      />
    </Screen>
  )
}

const Row = ({cells: [count, time, cause], isHead}: {cells: string[]; isHead?: boolean}) => (
  <View style={[styles.row, isHead && styles.head]}>
    <Text style={[styles.count, isHead && styles.headText]}>{count}</Text>
    <Text style={[styles.time, isHead && styles.headText]}>{time}</Text>
    <Text style={[styles.cause, isHead && styles.headText]}>{cause}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    paddingVertical: gap.s,
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  head: {minHeight: 40, backgroundColor: color.page},
  count: {
    width: '20%',
    textAlign: 'center',
    fontSize: font.m,
    fontWeight: 'bold',
    color: color.price,
  },
  time: {flex: 1, fontSize: font.s, color: color.soft},
  cause: {flex: 1, fontSize: font.m, lineHeight: 20, color: color.text},
  headText: {fontSize: font.s, fontWeight: 'normal', color: color.soft},
})
