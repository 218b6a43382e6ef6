import type {FeastOrderLog} from '@/api/feastOrders'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {SubOrderCard, SubOrderGoods} from './SubOrderCards'

interface SubOrderPageProps {
  load: () => Promise<FeastOrderLog>
  /** The family reads how its goods are taken, and nothing of what is still open. */
  isFamily?: boolean
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
}

/** One sub-order of a feast order, for those who only follow it. */
export function SubOrderPage({load, isFamily = false, onPicture}: SubOrderPageProps) {
  const {data: subOrder, retry} = useRecord(load, {refused: false})
  return (
    <Screen title="子订单详情" retry={retry}>
      {subOrder && (
        <Page>
          <HostCard order={subOrder} look={isFamily ? 'order' : 'followedOrder'} />
          <StaffCard order={subOrder} hidesVacant={isFamily} />
          <SubOrderCard subOrder={subOrder} isBrief={!isFamily} />
          <SubOrderGoods subOrder={subOrder} hidesZeros={isFamily} onPicture={onPicture} />
        </Page>
      )}
    </Screen>
  )
}
