import {ApplicationDetail} from '@/parts/suppliers/ApplicationDetail'
import type {ScreenProps} from '../../routes'

export default function AgentAgentSupplierApplyDetail({
  navigation,
  route,
}: ScreenProps<'agentAgentSupplierApplyDetail'>) {
  return (
    <ApplicationDetail
      side="agent"
      application={route.params}
      onPlace={place => navigation.navigate('MapPointViewer', place)}
    />
  )
}
