import {FactRow} from '@/components/Facts'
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
          <FactRow
            facts={[
              ['收货人：', order.realName],
              ['联系电话：', order.cellphone],
              ['地址：', townAddress(order.userAddr)],
              ['服务中心：', order.agentName],
              ['下单时间：', order.createTime],
            ]}
            onPress={() => navigation.navigate('BanquetReserveOrderDetail', {id: order.id})}
          >
            <StatusBadge of="reserve" status={order.orderStatus} />
          </FactRow>
        )}
        empty="暂无相关订单"
      />
    </Screen>
  )
}
