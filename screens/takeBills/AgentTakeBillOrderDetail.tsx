import {Screen} from '@/components/Screen'
import type {ScreenProps} from '../routes'
import {TakebillOrderDetail} from './TakebillOrderDetail'

/** The take bills of one sub-order by themselves. */
export default function AgentTakeBillOrderDetail({
  navigation,
  route,
}: ScreenProps<'agentTakeBillOrderDetail'>) {
  return (
    <Screen title="订单提货单">
      <TakebillOrderDetail logId={route.params.logId} navigation={navigation} />
    </Screen>
  )
}
