import {type FeeCategoryTotal, feeStatistics} from '@/api/fee'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {color} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {onePage} from '@/core/reply'
import type {ScreenProps} from '../../routes'
import {feeAmount} from './feeAmount'
import {askOf, FeeFilter, startQuestion} from './FeeFilter'

/** What was spent on each category. */
export default function AgentFinanceFeeTypeSummary({
  navigation,
}: ScreenProps<'AgentFinanceFeeTypeSummary'>) {
  const totals = useFiltered(
    async ({feeTypeName, ...question}) =>
      onePage(await feeStatistics.getSummaryByFeeType({...askOf(question), feeTypeName})),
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
    <Screen title="费用统计">
      <FeeFilter list={totals}>
        <SearchBox
          placeholder="类别名称"
          value={feeTypeName}
          onChange={text => totals.edit({feeTypeName: text})}
          onSearch={() => totals.search()}
        />
      </FeeFilter>
      <PagedList
        list={totals}
        row={total => (
          <FactRow
            facts={[
              ['名称：', total.typeName],
              ['描述：', total.remark],
              [
                ['总金额：', feeAmount(total.amount), color.ok],
                ['总单数：', total.count],
              ],
            ]}
            onPress={() => open(total)}
          />
        )}
      />
    </Screen>
  )
}
