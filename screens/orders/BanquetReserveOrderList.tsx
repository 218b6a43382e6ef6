import {InfoCard, InfoRow} from '@/components/InfoCard'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import {banquetOrderList} from '@/models/banquetOrderList'
import {run} from '@/models/run'
import {townAddress} from '@/parts/places/addressText'
import {StatusBadge} from '@/parts/status/StatusBadge'
import type {ScreenProps} from '../routes'

/** What the customer has submitted, whatever came of it. */
export default function BanquetReserveOrderList({
  navigation,
}: ScreenProps<'BanquetReserveOrderList'>) {
  const orders = usePaged(run(banquetOrderList).reserveOrderList, {})
  return (
    <Screen title="草稿订单">
      <PagedList
        list={orders}
        row={order => (
          <InfoCard
            onPress={() => navigation.navigate('BanquetReserveOrderDetail', {id: order.id})}
          >
            <InfoRow label="收货人：">{order.realName}</InfoRow>
            <InfoRow label="联系电话：">{order.cellphone}</InfoRow>
            <InfoRow label="地址：">{townAddress(order.userAddr)}</InfoRow>
            <InfoRow label="服务中心：">{order.agentName}</InfoRow>
            <InfoRow label="订单状态：">
              <StatusBadge of="reserve" status={order.orderStatus} />
            </InfoRow>
            <InfoRow label="下单时间：">{order.createTime}</InfoRow>
          </InfoCard>
        )}
        empty="暂无相关订单"
      />
    </Screen>
  )
}
