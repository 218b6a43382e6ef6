import {reserveOrders} from '@/api/reserveOrders'
import {OrderSource} from '@/core/codes'
import {CentreCard} from '@/parts/orders/CentreCard'
import type {ScreenProps} from '../routes'
import {CookFields} from './CookFields'
import {type EditorRole, isReadOnlyBut} from './editorRole'
import {headOf} from './headOf'
import {ReserveOrderEditor} from './ReserveOrderEditor'

const {merchant} = reserveOrders

const role: EditorRole = {
  titles: {add: '金牌店新增开单', edit: '金牌店编辑开单'},
  requests: merchant,
  list: merchant.getMyPage,
  save: order => merchant.save(headOf(order)),
  isReadOnly: isReadOnlyBut(OrderSource.goldStore),
  blocks: [
    CentreCard,
    props => <CookFields {...props} applicationRoute="MerchantFeastServeOrderAddCookApply" />,
  ],
  namesLocks: true,
  alwaysShowsFlow: true,
  notice: '已经提交审核或审核通过，不能再次编辑',
  submitQuestion: '是否确认提交订单审核',
  submitted: '提交成功，等待审核',
  goodsRoute: 'MerchantFeastServeOrderDetailProdList',
}

/** Stores change the orders that they have opened themselves, until these are submitted. */
export default function MerchantFeastServeOrderDetail(
  props: ScreenProps<'MerchantFeastServeOrderDetail'>,
) {
  return <ReserveOrderEditor {...props} role={role} />
}
