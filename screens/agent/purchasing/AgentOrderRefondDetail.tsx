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
      onPicture={url => navigation.navigate('ImageViewer', {images: [{url}], index: 0})}
    />
  )
}
