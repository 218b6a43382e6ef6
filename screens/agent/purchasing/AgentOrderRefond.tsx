import {ReturnList} from '@/parts/purchases/ReturnList'
import type {ScreenProps} from '../../routes'

export default function AgentOrderRefond({navigation}: ScreenProps<'AgentOrderRefond'>) {
  return (
    <ReturnList
      side="agent"
      onOpen={(refundId, callback) =>
        navigation.navigate('AgentOrderRefondDetail', {refundId, callback})
      }
    />
  )
}
