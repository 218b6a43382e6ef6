import {type ListedReserveOrder, reserveOrders} from '@/api/reserveOrders'
import type {Fact} from '@/components/Facts'
import {FilterBar, FilterChoice} from '@/components/FilterBar'
import {SearchBox} from '@/components/SearchBar'
import {useFiltered} from '@/components/useFiltered'
import {orderSourceMap, ReserveStatus, reserveStatusMap} from '@/core/codes'
import type {PageAsk} from '@/core/reply'
import {streetAddress} from '@/parts/places/addressText'
import type {ScreenProps} from '../routes'
import {ReserveOrders} from './ReserveOrders'

const statuses = [
  {label: '全部', value: 0},
  ...Object.values(ReserveStatus).map(value => ({label: reserveStatusMap[value]!, value})),
]

const load = ({orderStatus, ...ask}: PageAsk & {orderStatus: number; realName: string}) =>
  reserveOrders.agent.getMyPage({...ask, orderStatus: orderStatus ? String(orderStatus) : ''})

/** The orders that wait for an agent's audit or have had it, whoever opened them. */
export default function FeastReserveOrder({navigation}: ScreenProps<'feastReserveOrder'>) {
  const orders = useFiltered(load, {orderStatus: 0, realName: ''}, {refused: false})
  const {filter, edit, search} = orders
  return (
    <ReserveOrders
      title="宴席开单"
      orders={orders}
      factsOf={factsOf}
      add={{text: '新增', icon: 'ios-add'}}
      onOpen={params => navigation.navigate('feastReserveOrderDetail', params)}
    >
      <FilterBar onSearch={() => search()}>
        <SearchBox
          value={filter.realName}
          onChange={realName => edit({realName})}
          onSearch={() => search()}
          placeholder="请输入主家姓名"
        />
        <FilterChoice
          title="状态"
          options={statuses}
          value={filter.orderStatus}
          onChange={orderStatus => edit({orderStatus})}
          verb="设置"
        />
      </FilterBar>
    </ReserveOrders>
  )
}

function factsOf(order: ListedReserveOrder): Fact[] {
  return [
    ['主家姓名：', order.realName],
    ['业务员：', order.handlePersonName],
    ['订单来源：', orderSourceMap[order.orderSource]],
    ['送货时间：', order.arrivalTime],
    ['送货地址：', order.userAddr ? streetAddress(order.userAddr, '-') : '暂未设置'],
    ['下单时间：', order.createTime],
  ]
}
