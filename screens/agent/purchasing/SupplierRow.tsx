import type {AgentSupplier} from '@/api/suppliers'
import {type FactLine, FactRow} from '@/components/Facts'
import {color} from '@/components/theme'
import {termFacts} from '@/parts/suppliers/termFacts'
import {type Kind, kindNames, kindOf, warehouseText} from './kinds'

const contactFacts = (supplier: AgentSupplier): FactLine[] => [
  ['联系人：', supplier.factoryLegalPerson],
  ['电话：', supplier.factoryCellphone],
  ['地址：', supplier.factoryAddress],
]

const factsOf: Record<Kind, (supplier: AgentSupplier) => FactLine[]> = {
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
        ['类型：', kindNames[kind], color.ok],
      ]}
      onPress={onPress}
    />
  )
}
