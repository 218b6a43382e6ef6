import {reserveOrders} from '@/api/reserveOrders'
import {ReserveStatus} from '@/core/codes'
import type {ScreenProps} from '../routes'
import {CookFields} from './CookFields'
import type {EditorRole} from './editorRole'
import {headOf} from './headOf'
import {ReserveOrderEditor} from './ReserveOrderEditor'
import {StaffFields} from './StaffFields'

const {agent} = reserveOrders

const role: EditorRole = {
  titles: {add: '添加开单', edit: '编辑开单'},
  requests: agent,
  list: ask => agent.getMyPage({...ask, orderStatus: '', realName: ''}),
  save(order) {
    const {orderType, merchantId, platinumMerchantId} = order
    return agent.save({...headOf(order), orderType, merchantId, platinumMerchantId})
  },
  audit: agent.audit,
  canDeleteAll: true,
  isReadOnly: ({orderStatus}) => orderStatus === ReserveStatus.approved,
  blocks: [
    props => <CookFields {...props} applicationRoute="feastReserveOrderAddCookApply" />,
    StaffFields,
  ],
  orderTypes: [
    {label: '宴席订单', value: 1},
    {label: '批发订单', value: 2},
  ],
  hasRemarkPage: true,
  noPhone: '请先设置手机号码',
  noAddress: '未设置',
  footnote: '注意：开单已审核通过，不能再进行编辑',
  submitQuestion: '是否确认提交生成宴席订单申请',
  submitted: '提交成功，请等待审核结果',
  goodsRoute: 'feastReserveOrderAddProduct',
  giftsRoute: 'feastReserveOrderAddProduct',
  feastOrderRoute: () => 'AgentFeastOrderDetail',
}

/** Agents open orders, change those of others and audit them. */
export default function FeastReserveOrderDetail(props: ScreenProps<'feastReserveOrderDetail'>) {
  return <ReserveOrderEditor {...props} role={role} />
}
