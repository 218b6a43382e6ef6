import {agentBalance} from '@/api/balances'
import {BalanceList} from '@/parts/purchases/BalanceList'
import type {ScreenProps} from '../../routes'

export default function AgentFactoryBalance({
  navigation,
  route,
}: ScreenProps<'AgentFactoryBalance'>) {
  const {factoryId, factoryName} = route.params.item
  return (
    <BalanceList
      title={`${factoryName}结算明细`}
      load={ask => agentBalance.getPage({...ask, factoryId})}
      partnerOf={bill => ['供应商：', bill.factoryName]}
      ends={['开始时间：', '结束时间：']}
      zero="￥0"
      onOpen={balanceId => navigation.navigate('AgentFactoryBalanceDetail', {balanceId})}
    />
  )
}
