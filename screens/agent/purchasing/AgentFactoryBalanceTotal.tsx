import {agentBalance} from '@/api/balances'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {color} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {money} from '@/core/money'
import type {ScreenProps} from '../../routes'

const look = {zero: '￥0', missing: '￥0'}

/** What the agent's suppliers get from him. */
export default function AgentFactoryBalanceTotal({
  navigation,
}: ScreenProps<'AgentFactoryBalanceTotal'>) {
  const totals = useFiltered(agentBalance.getTotalPage, {supplierName: ''}, {refused: false})
  return (
    <Screen title="供应商结算概览">
      <SearchBar
        value={totals.filter.supplierName}
        onChange={supplierName => totals.edit({supplierName})}
        onSearch={() => totals.search()}
        placeholder="请输入供应商姓名"
      />
      <PagedList
        list={totals}
        row={item => (
          <FactRow
            facts={[
              ['供应商：', item.factoryName],
              ['总金额：', money(item.totalBalanceAmount, look), color.ok],
              ['待结算金额：', money(item.noBalanceAmount, look), color.ok],
            ]}
            onPress={() => navigation.navigate('AgentFactoryBalance', {item})}
          />
        )}
      />
    </Screen>
  )
}
