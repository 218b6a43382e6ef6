/*
 * Answers the requests of stores and cooks about their purchase lists, and turns chosen lines into
 * reserve orders. Both roles share the handlers that sum, add, change and delete; only the listing
 * and the ordering differ. Lines of all owners sit in one array of the world, and each request
 * sees just those of its account and role. Ordering finds the lines, makes the order and then
 * takes them off the list, in that sequence.
 */
import type {Id} from '@/api/common'
import {type CookLine, type MerchantLine, purchaseLists as api} from '@/api/purchaseLists'
import {MerchantRank} from '@/core/codes'
import {merchantPriceOf} from '@/core/money'
import type {Account} from '../accounts/records'
import {centreOf} from '../agents/records'
import {gather, type GatheredGoods} from '../carts/records'
import {productsOf} from '../goods/records'
import {find, idsOf, need, quantityOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import type {Store} from '../stores/records'
import {takeOut, type World} from '../world'
import {deliveryTo, orderGathered} from './orderGathered'
import {type Gatherer, lineProfit, purchaseLines, purchaseListOf, sumOfList} from './records'

/**
 * The fields that stores and cooks see alike. The price is that of the unit; a store gets its own
 * price beside it.
 */
const faceOf = ({id, product, unit, count, remark}: GatheredGoods) => ({
  id,
  name: product.name,
  imgUrl: product.imgUrl,
  specification: product.specification,
  count,
  unitName: unit.unitName,
  price: unit.price,
  remark,
})

const forMerchant = (line: GatheredGoods): MerchantLine => ({
  ...faceOf(line),
  merchantPrice: merchantPriceOf(line.unit.price, line.product.merchantGpmRate),
  merchantProfit: lineProfit('merchant', line),
})

const forCook = (line: GatheredGoods): CookLine => ({
  ...faceOf(line),
  cookProfit: lineProfit('cook', line),
})

/** What stores and cooks do with their lists alike. */
function shared(role: Gatherer): Handler[] {
  const requests = api[role]
  // Looks only in the caller's visible list, so the id of another account's line, or of one kept
  // in the other role, is not found.
  const lineIn = (world: World, account: Account, id: string) =>
    find(purchaseListOf(world, role, account), id, '清单商品')
  return [
    signedInAs(role, requests.sumFeastCart, (_, __, world, account) =>
      sumOfList(role, purchaseListOf(world, role, account)),
    ),
    signedInAs(role, requests.addFeastCart, (ask, partner, world, account) =>
      gather(
        productsOf(world, centreOf(world, partner)),
        purchaseListOf(world, role, account),
        ask,
        line => purchaseLines(world).push({owner: account, role, ...line}),
      ),
    ),
    signedInAs(role, requests.modifyFeastCart, (ask, _, world, account) => {
      lineIn(world, account, need(ask, 'cartId')).count = quantityOf(ask, 'count')
    }),
    signedInAs(role, requests.modifyFeastCartRemark, (ask, _, world, account) => {
      lineIn(world, account, need(ask, 'cartId')).remark = textOf(ask, 'remark')
    }),
    signedInAs(role, requests.delFeastCart, (ask, _, world, account) => {
      // The lines go out of the shared array, because the caller's list is a filtered copy and
      // removing from that would change nothing. The ask's field is named as a list but is read
      // here as one id.
      takeOut(purchaseLines(world), [lineIn(world, account, need(ask, 'feastCartIdList'))])
    }),
  ]
}

/** The lines that an order is made of. They leave the list with it. */
function ordered(
  world: World,
  role: Gatherer,
  account: Account,
  ask: Wire<{feastCartIdList: Id[]}>,
) {
  const list = purchaseListOf(world, role, account)
  if (list.length === 0) throw refuse('代购清单是空的，请先添加商品')
  // One id that is not on the list refuses the whole order.
  return idsOf(ask, 'feastCartIdList').map(id => find(list, id, '清单商品'))
}

type MerchantAsk = Wire<Parameters<typeof api.merchant.createReserveOrder>[0]>

const orderAs =
  (isPlatinum: boolean) => (ask: MerchantAsk, store: Store, world: World, account: Account) => {
    // Each request serves one side only: a platinum store is refused on the first version, every
    // other rank on the second.
    if ((store.merchantRank === MerchantRank.platinum) !== isPlatinum) throw refuse('没有权限')
    const lines = ordered(world, 'merchant', account, ask)
    // The flag is compared as text. Unless it is true, no address is passed on and the order goes
    // by the address named in the ask.
    const ownAddress = textOf(ask, 'useMerchantAddr') === 'true' ? deliveryTo(store) : undefined
    orderGathered(world, {role: 'merchant', partner: store, account}, ask, lines, ownAddress)
    // Comes after the order, so that a refused one leaves the list whole.
    takeOut(purchaseLines(world), lines)
  }

export const purchaseListHandlers: Handler[] = [
  ...shared('merchant'),
  signedInAs('merchant', api.merchant.getFeastCartList, (_, __, world, account) => ({
    cartList: purchaseListOf(world, 'merchant', account).map(forMerchant),
  })),
  signedInAs('merchant', api.merchant.createReserveOrder, orderAs(false)),
  signedInAs('merchant', api.merchant.createReserveOrderV2, orderAs(true)),

  ...shared('cook'),
  signedInAs('cook', api.cook.getFeastCartList, (_, __, world, account) => ({
    cartList: purchaseListOf(world, 'cook', account).map(forCook),
  })),
  signedInAs('cook', api.cook.createReserveOrder, (ask, partner, world, account) => {
    // A cook passes no address of his own, so the ask has to name one.
    const lines = ordered(world, 'cook', account, ask)
    orderGathered(world, {role: 'cook', partner, account}, ask, lines)
    takeOut(purchaseLines(world), lines)
  }),
]
