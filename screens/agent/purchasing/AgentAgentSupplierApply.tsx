import {ApplicationList} from '@/parts/suppliers/ApplicationList'
import type {ScreenProps} from '../../routes'

export default function AgentAgentSupplierApply({
  navigation,
}: ScreenProps<'agentAgentSupplierApply'>) {
  return (
    <ApplicationList
      side="agent"
      onOpen={application => navigation.navigate('agentAgentSupplierApplyDetail', application)}
      onAdd={() => navigation.navigate('agentAddAgentSupplierList')}
    />
  )
}
