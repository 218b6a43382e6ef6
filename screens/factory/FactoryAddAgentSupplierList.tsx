import {factoryAgentSupplier} from '@/api/suppliers'
import {InfoRow, PhoneRow} from '@/components/InfoCard'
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
            label="名称："
            name={agent.agentName}
            onAdd={() => navigation.navigate('factoryAddAgentSupplier', {item: agent})}
          >
            <InfoRow label="地址：">{agent.address}</InfoRow>
            <PhoneRow label="电话：" number={agent.cellphone} />
          </FoundPartner>
        )}
      />
    </Screen>
  )
}
