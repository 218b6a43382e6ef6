import {agentSupplier} from '@/api/suppliers'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {BindingRequest} from '@/parts/suppliers/TermsRequest'
import type {ScreenProps} from '../../routes'

/** Asks a supplier of the platform to deliver to the agent. */
export default function AgentAddAgentSupplier({
  navigation,
  route,
}: ScreenProps<'agentAddAgentSupplier'>) {
  const {item} = route.params
  return (
    <BindingRequest
      side="agent"
      send={terms => agentSupplier.applyAdd({...terms, factoryId: item.id})}
      onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
      onDone={navigation.goBack}
    >
      <InfoCard title="供应商信息">
        <InfoRow label="供应商名称：">{item.factoryName}</InfoRow>
        <InfoRow label="地址：">{item.address}</InfoRow>
        <InfoRow label="法人：">{item.legalPerson}</InfoRow>
        <InfoRow label="电话：">{item.cellphone}</InfoRow>
      </InfoCard>
    </BindingRequest>
  )
}
