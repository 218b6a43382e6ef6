import {useState} from 'react'
import {factoryAgentSupplier} from '@/api/suppliers'
import {Screen} from '@/components/Screen'
import {SearchBar} from '@/components/SearchBar'
import {stateOf} from '@/models/store'
import {useMapSearch} from '@/parts/places/useMapSearch'
import {PartnerMap} from '@/parts/suppliers/PartnerMap'
import type {ScreenProps} from '../routes'

/** The same agents on a map, which shows those around its middle. */
export default function FactoryAddAgentSupplierListByMap({
  navigation,
}: ScreenProps<'factoryAddAgentSupplierListByMap'>) {
  const [agentName, setAgentName] = useState('')
  const {rows, search, follow} = useMapSearch(async ({latitude, longitude}) => {
    const ask = {agentName, supplierType: '', latitude, longitude} as const
    return await factoryAgentSupplier.getAgentList(ask)
  }, stateOf('addr'))
  return (
    <Screen
      title="添加代理商(地图)"
      rightIcon="ios-list"
      rightPress={() => navigation.replace('factoryAddAgentSupplierList')}
    >
      <SearchBar
        value={agentName}
        onChange={setAgentName}
        onSearch={() => void search()}
        placeholder="请输入代理商名称"
      />
      <PartnerMap
        partners={rows}
        factsOf={agent => [
          ['代理商名称：', agent.agentName],
          ['地址：', agent.address],
          ['电话：', agent.cellphone],
        ]}
        onAdd={item => navigation.navigate('factoryAddAgentSupplier', {item})}
        onMove={follow}
      />
    </Screen>
  )
}
