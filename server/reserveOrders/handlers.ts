import type {Id} from '@/api/common'
import {feast as api} from '@/api/feast'
import {OrderSource, ReserveStatus} from '@/core/codes'
import {dayText, parseDate} from '@/core/dates'
import {cartTotal} from '@/core/money'
import type {Account} from '../accounts/records'
import {addressesOf, showAddress} from '../addresses/records'
import {agentAt} from '../agents/records'
import {feastCart, pickedLines, showCartLine} from '../carts/records'
import {cooks} from '../cooks/records'
import {pricedGoods} from '../goods/records'
import {find, need, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedIn} from '../service'
import {stores} from '../stores/records'
import {takeOut, type World} from '../world'
import {openReserveOrder, pageOfReserveOrders, reserveOrders, showReserveOrder} from './records'

function dayToCome(ask: Wire<{arrivalTime: string}>): string {
  const day = parseDate(need(ask, 'arrivalTime'))
  if (!day || dayText(day) < dayText(new Date())) throw refuse('到货日期不正确')
  return dayText(day)
}

/** The chef whom an order names, if it names one. */
function cookIn(world: World, ask: Wire<{cookerId: Id}>) {
  const id = textOf(ask, 'cookerId')
  const cook = cooks(world).find(({account}) => account.id === id)
  if (id && !cook) throw refuse('厨师不存在')
  return cook
}

function storeIn(world: World, ask: Wire<{merchantId: Id}>) {
  const id = textOf(ask, 'merchantId')
  return id ? find(stores(world), id, '服务点') : undefined
}

/** What somebody orders for himself; what others open for him is theirs until its approval. */
const ownOrders = (world: World, account: Account) =>
  reserveOrders(world).filter(({opener, owner}) => opener === account && owner === account)

export const reserveOrderHandlers: Handler[] = [
  signedIn(api.feastSettlement, (ask, account, world) => {
    const cartList = pickedLines(world, account, ask).map(showCartLine)
    return {cartList, summary: {totalAmount: cartTotal(cartList)}}
  }),
  signedIn(api.getCookerInfo, (ask, _, world) => {
    const cellphone = need(ask, 'cellphone')
    const cook = cooks(world).find(candidate => candidate.cellphone === cellphone)
    if (!cook) throw refuse('厨师不存在')
    const {id, wechatAvastar} = cook.account
    return {id, realName: cook.realName, wechatAvastar}
  }),
  signedIn(api.createReserveOrder, (ask, owner, world) => {
    const lines = pickedLines(world, owner, ask)
    const own = addressesOf(world, owner)
    const userAddr = showAddress(find(own, need(ask, 'custUserAddrId'), '收货地址'))
    const agent = agentAt(world, userAddr)
    if (!agent || lines.some(({product}) => product.agent !== agent)) {
      throw refuse('该地址超出配送范围')
    }
    const {starterAmount} = agent.batch
    if (cartTotal(lines.map(showCartLine)) < starterAmount) {
      throw refuse(`订单满${starterAmount}元起送`)
    }
    const cook = cookIn(world, ask)
    const order = openReserveOrder(
      world,
      {
        opener: owner,
        owner,
        orderSource: OrderSource.customer,
        orderStatus: ReserveStatus.inAudit,
        realName: userAddr.realName,
        cellphone: userAddr.cellphone,
        userAddr,
        agent,
        arrivalTime: dayToCome(ask),
        description: textOf(ask, 'remark') || null,
        store: storeIn(world, ask),
        cook: cook?.account,
        cookerCellphone: textOf(ask, 'cookCellphone') || cook?.cellphone || null,
      },
      lines.map(line => ({...pricedGoods(line, line.count), remark: line.remark})),
    )
    takeOut(feastCart(world), lines)
    return {orderId: order.id}
  }),
  signedIn(api.reserveOrderList, (ask, account, world) =>
    pageOfReserveOrders(world, ownOrders(world, account), ask),
  ),
  signedIn(api.reserveOrderDetail, (ask, account, world) =>
    showReserveOrder(world, find(ownOrders(world, account), need(ask, 'orderId'), '草稿单')),
  ),
]
