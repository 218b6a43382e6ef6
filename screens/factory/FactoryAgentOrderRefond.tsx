import {ReturnList} from '@/parts/purchases/ReturnList'
import type {ScreenProps} from '../routes'

export default function FactoryAgentOrderRefond({
  navigation,
}: ScreenProps<'factoryAgentOrderRefond'>) {
  return (
    <ReturnList
      side="factory"
      onOpen={(refundId, callback) =>
        navigation.navigate('factoryAgentOrderRefondDetail', {refundId, callback})
      }
    />
  )
}
