import {agentSupplier} from '@/api/suppliers'
import {phoneFact} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {useFiltered} from '@/components/useFiltered'
import {toast} from '@/core/dialogs'
import {onePage, type PageAsk} from '@/core/reply'
import {FoundPartner} from '@/parts/suppliers/FoundPartner'
import type {ScreenProps} from '../../routes'
import {anySupplier, SupplierFilter, type SupplierSearch, typeText} from './SupplierFilter'

const none = '未搜索到供应商'

async function load({factoryName, supplierType}: SupplierSearch & PageAsk) {
  const found = await agentSupplier.getSupplierList({factoryName, supplierType})
  if (found.length === 0) toast.fail(none)
  return onePage(found)
}

/** The suppliers of the platform from whom the agent doesn't buy yet. */
export default function AgentAddAgentSupplierList({
  navigation,
  route,
}: ScreenProps<'agentAddAgentSupplierList'>) {
  const list = useFiltered(load, {...anySupplier, ...route.params})
  return (
    <Screen
      title="添加供应商"
      rightIcon="md-map"
      rightPress={() => navigation.replace('agentAddAgentSupplierListByMap')}
    >
      <SupplierFilter filter={list.filter} edit={list.edit} search={() => list.search()} />
      <PagedList
        list={list}
        row={supplier => (
          <FoundPartner
            name={['名称：', supplier.factoryName]}
            onAdd={() => navigation.navigate('agentAddAgentSupplier', {item: supplier})}
            facts={[
              ['地址：', supplier.address],
              ['法人：', supplier.legalPerson],
              phoneFact(supplier.cellphone),
              phoneFact(supplier.telephone, '座机：'),
              ['类型：', typeText(supplier)],
            ]}
          />
        )}
        empty={none}
      />
    </Screen>
  )
}
