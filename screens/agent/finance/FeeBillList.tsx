import {StyleSheet, Text, View} from 'react-native'
import {fee, feeTypeMap} from '@/api/fee'
import {BarButton} from '@/components/BarButton'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {useNewest} from '@/components/useNewest'
import {money} from '@/core/money'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {feeAmount} from './feeAmount'
import {askOf, FeeFilter, startQuestion} from './FeeFilter'
import type {Kind} from './kinds'

interface FeeBillListProps extends ScreenProps<'AgentFinanceFee' | 'AgentFinanceCashFee'> {
  kind: Kind
}

/** The agent's bills of one kind, with their number and their sum. */
export function FeeBillList({navigation, kind}: FeeBillListProps) {
  const {billType} = kind
  const [sums, loadSums] = useNewest(
    (ask: ReturnType<typeof askOf>) => fee.getSummary({...ask, billType}),
    undefined,
    {areSums: true},
  )
  const bills = useFiltered(
    ({days, person, page, pageSize}) => {
      const {userId, ...range} = askOf({days, person})
      const rows = fee.getListByPage({empId: userId, ...range, page, pageSize, billType})
      if (page === 1) void loadSums({userId, ...range})
      return rows
    },
    startQuestion(),
    {refused: false},
  )
  const callback = () => void bills.loadAnew()
  const reload = () => void bills.loadInPlace()
  const add = () => navigation.navigate(kind.editor, {type: 'add', callback})
  return (
    <Screen title={kind.name} rightView={<BarButton icon="ios-add" text="新增" onPress={add} />}>
      <FeeFilter list={bills} />
      <View style={styles.summary}>
        <Text style={styles.text}>
          费用单总数：<Text style={styles.sum}>{sums?.orderTotalCount}</Text>
          {sums && ' 单'}
        </Text>
        <Text style={styles.text}>
          费用金额：
          <Text style={styles.sum}>{money(sums?.orderTotalAmount, {sign: '￥ '})}</Text>
        </Text>
      </View>
      <PagedList
        list={bills}
        row={bill => (
          <FactRow
            facts={[
              [
                ['日期：', bill.billDate],
                ['状态：', <StatusBadge key="status" of="feeBill" status={bill.status} />],
              ],
              ['单据类型：', kind.showsFeeType ? feeTypeMap[bill.feeType] : undefined],
              [
                ['金额：', feeAmount(bill.amount), color.ok],
                ['经手人：', bill.empRealName],
              ],
              ['摘要：', bill.remark],
              ['制单时间：', bill.createTime],
            ]}
            onPress={() => navigation.navigate(kind.detail, {id: bill.id, callback: reload})}
          />
        )}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  summary: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.s,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    backgroundColor: color.card,
    borderTopWidth: 1,
    borderTopColor: color.line,
  },
  text: {fontSize: font.m, color: color.text},
  sum: {fontWeight: 'bold', color: color.price},
})
