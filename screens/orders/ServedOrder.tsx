import type {Id} from '@/api/common'
import {InfoRow} from '@/components/InfoCard'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {run} from '@/models/run'
import {CentreCard} from '@/parts/orders/CentreCard'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {SubOrderRows} from '@/parts/orders/SubOrderRows'
import {CountedGoods} from './CountedGoods'
import {NotesCard} from './NotesCard'
import {type ServingModel, sourceOf} from './ServedOrders'

interface ServedOrderProps {
  title: string
  model: ServingModel
  id: Id
  onSubOrder: (id: Id) => void
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
}

/** One feast order as the store or the cook sees it that serves it. */
export function ServedOrder({title, model, id, onSubOrder, onPicture}: ServedOrderProps) {
  const {
    data: order,
    loadInPlace,
    retry,
  } = useRecord(() => run(model).detail({feastOrderId: id}), {refused: false})
  return (
    <Screen title={title} retry={retry}>
      {order && (
        <Page onRefresh={loadInPlace}>
          <HostCard order={order} look="followedOrder">
            <InfoRow label="到货时间：">{order.arrivalTime}</InfoRow>
            <InfoRow label="冰箱数：">{order.fridgeCount}</InfoRow>
            <InfoRow label="帐篷数：">{order.tentCount}</InfoRow>
            <InfoRow label="订单来源：">{sourceOf(order)}</InfoRow>
          </HostCard>
          <CentreCard order={order} />
          <StaffCard order={order} />
          <SubOrderRows
            subOrders={order.feastOrderLogs}
            onPress={subOrder => onSubOrder(subOrder.id)}
          />
          <NotesCard order={order} onPicture={onPicture} />
          <CountedGoods order={order} onPicture={onPicture} />
        </Page>
      )}
    </Screen>
  )
}
