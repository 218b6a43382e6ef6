import type {AgentSupplier} from '@/api/suppliers'
import {type Fact, FactRow} from '@/components/Facts'
import {agreed, termFacts} from '@/parts/suppliers/termFacts'
import {type Kind, kindNames, kindOf, warehouseText} from './kinds'

const contactFacts = (supplier: AgentSupplier): Fact[] => [
  ['联系人：', supplier.factoryLegalPerson],
  ['电话：', supplier.factoryCellphone],
  ['地址：', supplier.factoryAddress],
]

const factsOf: Record<Kind, (supplier: AgentSupplier) => Fact[]> = {
  related: supplier => [['代理商：', supplier.agentName], ...termFacts(supplier)],
  warehouse: supplier => [
    ...contactFacts(supplier),
    ['关联仓库：', warehouseText(supplier.agentRepository)],
  ],
  entered: contactFacts,
}

interface SupplierRowProps {
  supplier: AgentSupplier
  onPress: () => void
}

/** One of the agent's suppliers; each kind is known by something else. */
export function SupplierRow({supplier, onPress}: SupplierRowProps) {
  const kind = kindOf(supplier)
  return (
    <FactRow
      facts={[
        ['供应商：', supplier.factoryName],
        ...factsOf[kind](supplier),
        ['类型：', agreed(kindNames[kind])],
      ]}
      onPress={onPress}
    />
  )
}
