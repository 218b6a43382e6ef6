import {ChangeRequest} from '@/parts/suppliers/TermsRequest'
import type {ScreenProps} from '../routes'

export default function FactoryModifyAgentSupplier({
  navigation,
  route,
}: ScreenProps<'factoryModifyAgentSupplier'>) {
  return (
    <ChangeRequest
      side="factory"
      relation={route.params.item}
      onPickPlace={setAddr => navigation.navigate('MapViewSelect', {type: 'addAddr', setAddr})}
      onDone={navigation.goBack}
    />
  )
}
