import {factoryAgentSupplier} from '@/api/suppliers'
import {phoneFact} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {FoundPartner} from '@/parts/suppliers/FoundPartner'
import type {ScreenProps} from '../routes'

/** The agents to whom the supplier doesn't sell yet. */
export default function FactoryAddAgentSupplierList({
  navigation,
}: ScreenProps<'factoryAddAgentSupplierList'>) {
  const list = useFiltered(factoryAgentSupplier.getAgentPageList, {agentName: '', agentType: ''})
  return (
    <Screen
      title="添加代理商"
      rightIcon="md-map"
      rightPress={() => navigation.replace('factoryAddAgentSupplierListByMap')}
    >
      <SearchBar
        value={list.filter.agentName}
        onChange={agentName => list.edit({agentName})}
        onSearch={() => list.search()}
        placeholder="请输入代理商名称"
      />
      <PagedList
        list={list}
        row={agent => (
          <FoundPartner
            name={['名称：', agent.agentName]}
            onAdd={() => navigation.navigate('factoryAddAgentSupplier', {item: agent})}
            facts={[['地址：', agent.address], phoneFact(agent.cellphone)]}
          />
        )}
      />
    </Screen>
  )
}
