import {reserveOrders} from '@/api/reserveOrders'
import {OrderSource} from '@/core/codes'
import {stateOf} from '@/models/store'
import {CentreCard} from '@/parts/orders/CentreCard'
import type {ScreenProps} from '../routes'
import {type EditorRole, isReadOnlyBut} from './editorRole'
import {headOf} from './headOf'
import {ReserveOrderEditor} from './ReserveOrderEditor'

const {cook} = reserveOrders

const role: EditorRole = {
  titles: {add: '厨师新增开单', edit: '厨师编辑开单'},
  requests: cook,
  list: cook.getMyPage,
  save: order => cook.save(headOf(order)),
  isReadOnly: isReadOnlyBut(OrderSource.cook),
  blocks: [CentreCard],
  namesLocks: true,
  alwaysShowsFlow: true,
  noPhone: '请先设置手机号码',
  notice: '非本人提交、者审核中或审核通过的订单不能编辑',
  submitQuestion: '是否确认提交订单审核',
  submitted: '提交成功，等待审核',
  goodsRoute: 'CookFeastServeOrderDetailProdList',
  // Who has opened an order that another chef cooks for has no more to do with it.
  feastOrderRoute: ({cookerId}) =>
    cookerId === stateOf('user').custUser.id ? 'CookFeastOrderDetail' : undefined,
}

/** Chefs change the orders that they have opened themselves, until these are submitted. */
export default function CookFeastServeOrderDetail(props: ScreenProps<'CookFeastServeOrderDetail'>) {
  return <ReserveOrderEditor {...props} role={role} />
}
