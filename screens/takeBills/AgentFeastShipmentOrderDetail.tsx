import type {FeastOrderLog} from '@/api/feastOrders'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {deliveryTypes, ShipmentStatus, SubOrderTakeStatus} from '@/core/codes'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {SubOrderRows} from '@/parts/orders/SubOrderRows'
import type {ScreenProps} from '../routes'

/** A feast order on the way to its shipments. */
export default function AgentFeastShipmentOrderDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastShipmentOrderDetail'>) {
  const payload = {feastOrderId: route.params.id}
  const shown = useRecord(() => run(agentFeastOrder).detail(payload), {
    refused: false,
  })
  const {data: order, retry} = shown
  return (
    <Screen title="宴席订单详情" retry={retry}>
      {order && (
        <Page>
          <HostCard order={order} look="followedOrder" />
          <StaffCard order={order} />
          <SubOrderRows
            subOrders={order.feastOrderLogs.filter(({operateType}) =>
              deliveryTypes.has(operateType),
            )}
            noteOf={subOrder => `${stateOf(subOrder)}-${subOrder.createTime}`}
            isClosed={({shipmentId}) => !shipmentId}
            onPress={({id}) =>
              navigation.navigate('AgentFeastShipmentDetail', {
                id,
                callback: ({shipmentStatus}) =>
                  shown.change(now => ({
                    ...now,
                    feastOrderLogs: withFields(now.feastOrderLogs, id, {shipmentStatus}),
                  })),
              })
            }
          />
        </Page>
      )}
    </Screen>
  )
}

function stateOf({shipmentStatus, takeStatus}: FeastOrderLog) {
  if (shipmentStatus) return shipmentStatus === ShipmentStatus.sent ? '已发货' : '已签收'
  return takeStatus === SubOrderTakeStatus.taken ? '已提货' : '未提货'
}
