import {viewPicture} from '@/parts/photos/viewPicture'
import {ReturnDetail, useReturn} from '@/parts/purchases/ReturnDetail'
import type {ScreenProps} from '../../routes'

export default function AgentOrderRefondDetail({
  navigation,
  route,
}: ScreenProps<'AgentOrderRefondDetail'>) {
  return (
    <ReturnDetail
      side="agent"
      record={useReturn('agent', route.params.refundId)}
      onPicture={viewPicture(navigation)}
    />
  )
}
