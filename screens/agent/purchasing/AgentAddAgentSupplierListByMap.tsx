import {useState} from 'react'
import {agentSupplier} from '@/api/suppliers'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {PartnerMap} from '@/parts/suppliers/PartnerMap'
import type {ScreenProps} from '../../routes'
import {anySupplier, SupplierFilter, typeText} from './SupplierFilter'

/** The same suppliers on a map, which stays where the agent moves it. */
export default function AgentAddAgentSupplierListByMap({
  navigation,
  route,
}: ScreenProps<'agentAddAgentSupplierListByMap'>) {
  const [filter, setFilter] = useState({...anySupplier, ...route.params})
  const found = useRecord(() => agentSupplier.getSupplierList(filter))
  return (
    <Screen
      title="添加供应商(地图)"
      rightIcon="ios-list"
      rightPress={() => navigation.replace('agentAddAgentSupplierList')}
    >
      <SupplierFilter
        filter={filter}
        edit={change => setFilter({...filter, ...change})}
        search={() => void found.loadInPlace()}
      />
      <PartnerMap
        partners={found.data ?? []}
        factsOf={supplier => [
          ['供应商名称：', supplier.factoryName],
          ['地址：', supplier.address],
          ['法人：', supplier.legalPerson],
          ['电话：', supplier.cellphone],
          ['座机：', supplier.telephone],
          ['类型：', typeText(supplier)],
        ]}
        onAdd={item => navigation.navigate('agentAddAgentSupplier', {item})}
      />
    </Screen>
  )
}
