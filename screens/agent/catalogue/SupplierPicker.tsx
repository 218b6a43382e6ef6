import {type ReactNode, useState} from 'react'
import {type AgentSupplier, agentSupplier} from '@/api/suppliers'
import {Picker} from '@/components/Picker'
import {useTelling} from '@/components/useTelling'
import {accept} from '@/core/reply'

interface SupplierPickerProps {
  /** The one who has been picked. */
  value?: AgentSupplier['id']
  onPick: (supplier: AgentSupplier) => void
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

export const supplierLabel = ({factoryName, factoryLegalPerson}: AgentSupplier) =>
  `${factoryName}-${factoryLegalPerson}`

/** Picks one of the agent's suppliers, who are loaded when the picker first opens. */
export function SupplierPicker({value: picked, onPick, children}: SupplierPickerProps) {
  const [suppliers, setSuppliers] = useState<AgentSupplier[]>([])
  const tell = useTelling()
  const load = () =>
    tell(async () =>
      setSuppliers(accept(await agentSupplier.getPage({page: 1, pageSize: 999})).list),
    )
  return (
    <Picker
      title="供应商"
      options={suppliers.map(supplier => ({label: supplierLabel(supplier), value: supplier.id}))}
      value={picked === undefined ? [] : [picked]}
      onOpen={() => suppliers.length === 0 && void load()}
      onPick={({value}) => onPick(suppliers.find(({id}) => id === value)!)}
      verb="设置"
    >
      {children}
    </Picker>
  )
}
