import {factoryBalance} from '@/api/balances'
import {BalanceList} from '@/parts/purchases/BalanceList'
import type {ScreenProps} from '../routes'

export default function FactoryFactoryBalance({
  navigation,
  route,
}: ScreenProps<'FactoryFactoryBalance'>) {
  const {agentId, agentName} = route.params.item
  return (
    <BalanceList
      title={`${agentName}结算`}
      load={ask => factoryBalance.getPage({...ask, agentId, agentName})}
      partnerOf={bill => ['代理商：', bill.agentName]}
      ends={['结算开始：', '结算结束：']}
      onOpen={balanceId => navigation.navigate('FactoryFactoryBalanceDetail', {balanceId})}
    />
  )
}
