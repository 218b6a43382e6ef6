import {ApplicationList} from '@/parts/suppliers/ApplicationList'
import type {ScreenProps} from '../routes'

export default function FactoryAgentSupplierApply({
  navigation,
}: ScreenProps<'factoryAgentSupplierApply'>) {
  return (
    <ApplicationList
      side="factory"
      onOpen={application => navigation.navigate('factoryAgentSupplierApplyDetail', application)}
      onAdd={() => navigation.navigate('factoryAddAgentSupplierList')}
    />
  )
}
