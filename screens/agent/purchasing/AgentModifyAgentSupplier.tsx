import {ChangeRequest} from '@/parts/suppliers/TermsRequest'
import type {ScreenProps} from '../../routes'

export default function AgentModifyAgentSupplier({
  navigation,
  route,
}: ScreenProps<'agentModifyAgentSupplier'>) {
  return (
    <ChangeRequest
      side="agent"
      relation={route.params.item}
      onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
      onDone={navigation.goBack}
    />
  )
}
