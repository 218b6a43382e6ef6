import {factoryAgentSupplier} from '@/api/suppliers'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {BindingRequest} from '@/parts/suppliers/TermsRequest'
import type {ScreenProps} from '../routes'

/** Offers an agent to deliver to him. */
export default function FactoryAddAgentSupplier({
  navigation,
  route,
}: ScreenProps<'factoryAddAgentSupplier'>) {
  const {item} = route.params
  return (
    <BindingRequest
      side="factory"
      send={terms => factoryAgentSupplier.applyAdd({...terms, agentId: item.id})}
      onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
      onDone={navigation.goBack}
    >
      <InfoCard title="代理商信息">
        <InfoRow label="代理商名称：">{item.agentName}</InfoRow>
        <InfoRow label="地址：">{item.address}</InfoRow>
        <InfoRow label="电话：">{item.cellphone}</InfoRow>
      </InfoCard>
    </BindingRequest>
  )
}
