import {StyleSheet, Text} from 'react-native'
import {type FeeCategoryEntry, feeStatistics} from '@/api/fee'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../../routes'
import {feeAmount} from './feeAmount'
import {askOf, FeeFilter, startQuestion} from './FeeFilter'

/** The expenses behind a category's total; each leads to its bill. */
export default function AgentFinanceFeeTypeSummaryDetail({
  navigation,
  route,
}: ScreenProps<'AgentFinanceFeeTypeSummaryDetail'>) {
  const {typeName, inOutTypeId, userId, userRealName, dateFrom, dateTo} = route.params
  const month = startQuestion().days
  const entries = useFiltered(
    ({days, person, page, pageSize}) =>
      feeStatistics.getFeeEntryListByType({
        inOutTypeId,
        ...askOf({days, person}),
        page,
        pageSize,
      }),
    {
      days: {from: dateFrom || month.from, to: dateTo || month.to},
      person: {userId, username: userRealName},
    },
    {refused: false},
  )
  return (
    <Screen title={`【${typeName}】明细`}>
      <FeeFilter list={entries} label="经手人：" />
      <PagedList
        list={entries}
        row={entry => (
          <FactRow
            facts={[
              ['单据日期：', entry.billDate],
              ['单据号码：', entry.billNo],
              ['单据状态：', <StatusBadge key="status" of="feeBill" status={entry.billStatus} />],
              ['类别：', categoryOf(entry)],
              [
                ['金额：', feeAmount(entry.billSettleAmount), color.ok],
                ['经手人：', entry.empIdDicText],
              ],
              ['摘要：', entry.note],
            ]}
            onPress={() => navigation.navigate('AgentFinanceFeeDetail', {id: entry.billId})}
          />
        )}
      />
    </Screen>
  )
}

const categoryOf = ({inOutTypeIdDicText, inOutTypeIdDicRemark}: FeeCategoryEntry) => (
  <Text style={styles.category}>
    {inOutTypeIdDicText}
    {Boolean(inOutTypeIdDicRemark) && (
      <Text style={styles.note}>{`\n备注：${inOutTypeIdDicRemark}`}</Text>
    )}
  </Text>
)

const styles = StyleSheet.create({
  category: {flexShrink: 1, fontSize: font.m, lineHeight: 20, color: color.text},
  note: {fontSize: font.s, color: color.faint},
})
