import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {Income} from '@/api/workbench'
import {DateRange} from '@/components/DateRange'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useNewest} from '@/components/useNewest'
import {usePaged} from '@/components/usePaged'
import {thisMonth} from '@/core/dates'
import {money} from '@/core/money'
import type {PageAsk} from '@/core/reply'
import {cut} from '@/core/texts'
import {run} from '@/models/run'
import {workbench} from '@/models/workbench'
import type {ScreenProps} from '../routes'

/** What somebody has earned in one of his roles, at first in this month. */
export default function MyIncomeList({route}: ScreenProps<'MyIncomeList'>) {
  const {userType} = route.params
  const [days, setDays] = useState(thisMonth)
  const period = {dateFrom: days.from, dateTo: days.to, userType}
  const [sums, loadSums] = useNewest(
    (payload: typeof period) => run(workbench).getMyIncomeSummary(payload),
    undefined,
    {areSums: true},
  )
  const incomes = usePaged(
    (payload: typeof period & PageAsk) => {
      if (payload.page === 1) void loadSums(period)
      return run(workbench).myIncomeList(payload)
    },
    period,
    {loading: false, refused: false},
  )
  return (
    <Screen title="业绩明细">
      <DateRange label="统计时间：" value={days} onChange={setDays} />
      <View style={styles.sums}>
        <Text style={styles.label}>
          订单总数：<Text style={styles.sum}>{sums?.orderTotalCount}</Text>
          {sums && ' 单'}
        </Text>
        <Text style={styles.label}>
          订单金额：
          <Text style={styles.sum}>{money(sums?.orderTotalAmount, {sign: '￥ '})}</Text>
        </Text>
      </View>
      <PagedList
        list={incomes}
        row={income => <IncomeRow income={income} />}
        keyExtractor={(_, index) => String(index)}
      />
    </Screen>
  )
}

const IncomeRow = ({income}: {income: Income}) => (
  <View style={styles.row}>
    <View style={styles.line}>
      <Text style={styles.name}>{cut(income.realName, 10)}</Text>
      <Text style={styles.amount}>￥{income.amount}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.note}>{income.creatTime}</Text>
      <Text style={styles.note}>{cut(income.address, 12)}</Text>
    </View>
  </View>
)

const styles = StyleSheet.create({
  sums: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  label: {fontSize: font.m, color: color.soft},
  sum: {fontWeight: 'bold', color: color.price},
  row: {
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    gap: gap.s,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    backgroundColor: color.card,
  },
  line: {flexDirection: 'row', justifyContent: 'space-between'},
  name: {fontSize: font.m, color: color.text},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.ok},
  note: {fontSize: font.s, color: color.faint},
})
