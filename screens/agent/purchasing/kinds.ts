import type {AgentSupplier} from '@/api/suppliers'
import type {ScreenProps} from '../../routes'

/** What somebody is from whom the agent buys. */
export type Kind = 'related' | 'warehouse' | 'entered'

export const kindOf = ({factoryId, repositoryId}: AgentSupplier): Kind =>
  factoryId != null ? 'related' : repositoryId != null ? 'warehouse' : 'entered'

export const kindNames: Record<Kind, string> = {
  related: '关联供应商',
  warehouse: '仓库',
  entered: '添加供应商',
}

/** A warehouse on one line. */
export const warehouseText = (warehouse: AgentSupplier['agentRepository']) =>
  warehouse
    ? [warehouse.repositoryNo, warehouse.repositoryLevelName, warehouse.repositoryName].join('-')
    : ''

type Navigation = ScreenProps<'agentAgentSupplier' | 'agentAgentSupplierDetail'>['navigation']

/**
 * Opens what changes a supplier of its kind. The callback gets the new fields; a related supplier
 * has to agree first, so there it is never called.
 */
export function editSupplier(
  {navigate}: Navigation,
  item: AgentSupplier,
  callback: (changed?: Partial<AgentSupplier>) => void,
) {
  const kind = kindOf(item)
  if (kind === 'related') return navigate('agentModifyAgentSupplier', {item})
  const editor = kind === 'warehouse' ? 'agentAddRepoSupplier' : 'agentAddAgentUnrelatedSupplier'
  navigate(editor, {item, pageType: 'edit', callback})
}
