import {type FeeCategoryTotal, feeStatistics} from '@/api/fee'
import {FactRow} from '@/components/Facts'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import type {ScreenProps} from '../../routes'
import {feeAmount} from './feeAmount'
import {askOf, FeeFilter, startQuestion} from './FeeFilter'
import {useSearched} from './useSearched'
import {WholeList} from './WholeList'

/** What was spent on each category. */
export default function AgentFinanceFeeTypeSummary({
  navigation,
}: ScreenProps<'AgentFinanceFeeTypeSummary'>) {
  const totals = useSearched(
    ({feeTypeName, ...question}) =>
      feeStatistics.getSummaryByFeeType({...askOf(question), feeTypeName}),
    {...startQuestion(), feeTypeName: ''},
  )
  const {feeTypeName, ...question} = totals.filter
  const open = ({id, typeName}: FeeCategoryTotal) =>
    navigation.navigate('AgentFinanceFeeTypeSummaryDetail', {
      typeName,
      inOutTypeId: id,
      userRealName: question.person?.username ?? '',
      ...askOf(question),
    })
  return (
    <Screen title="费用统计" retry={totals.retry}>
      <FeeFilter list={totals}>
        <SearchBox
          placeholder="类别名称"
          value={feeTypeName}
          onChange={text => totals.edit({feeTypeName: text})}
          onSearch={() => totals.search()}
        />
      </FeeFilter>
      <WholeList rows={totals.rows}>
        {total => (
          <FactRow
            facts={[
              ['名称：', total.typeName],
              ['描述：', total.remark],
              ['总金额：', feeAmount(total.amount)],
              ['总单数：', total.count],
            ]}
            onPress={() => open(total)}
          />
        )}
      </WholeList>
    </Screen>
  )
}
