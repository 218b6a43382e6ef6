import {ApplicationDetail} from '@/parts/suppliers/ApplicationDetail'
import type {ScreenProps} from '../routes'

export default function FactoryAgentSupplierApplyDetail({
  navigation,
  route,
}: ScreenProps<'factoryAgentSupplierApplyDetail'>) {
  return (
    <ApplicationDetail
      side="factory"
      application={route.params}
      onPlace={place => navigation.navigate('MapPointViewer', place)}
    />
  )
}
