import type {Id} from '@/api/common'
import {type ChefProduct, cooker as api} from '@/api/cooker'
import {workable} from '@/core/codes'
import type {Account} from '../accounts/records'
import {feastOrdersOf} from '../feastOrders/parties'
import {deliveriesOf, type KeptFeastOrder} from '../feastOrders/records'
import {products} from '../goods/records'
import {partnerIn} from '../partners'
import {need, pageOf, pointOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import type {World} from '../world'
import {applyAsCook, cookApplications, readApplication, showCookApplication} from './applications'
import {type Cook, cooks, cooksNear, showCook, showProfile} from './records'

function chefOf(world: World, ask: Wire<{cookerId: Id}>): Cook {
  const id = need(ask, 'cookerId')
  const cook = cooks(world).find(({account}) => account.id === id)
  if (!cook) throw refuse('厨师不存在')
  return cook
}

/** The banquets that a chef has cooked or is going to, the newest first. */
const banquetsOf = (world: World, cook: Cook): KeptFeastOrder[] =>
  feastOrdersOf(world, 'cook', cook)
    .filter(({orderStatus}) => workable.has(orderStatus))
    .sort((a, b) => b.createTime.localeCompare(a.createTime))

/** What his banquets have needed, what most of them did first. */
function productsFor(world: World, cook: Cook): ChefProduct[] {
  const counts = new Map<Id, number>()
  for (const {feastProductId} of banquetsOf(world, cook)
    .flatMap(deliveriesOf)
    .flatMap(({lines}) => lines)) {
    counts.set(feastProductId, (counts.get(feastProductId) ?? 0) + 1)
  }
  return products(world)
    .filter(({id}) => counts.has(id))
    .sort((a, b) => counts.get(b.id)! - counts.get(a.id)!)
    .map(({id, imgUrl, name, specification}) => ({id, imgUrl, productName: name, specification}))
}

/** The chef that somebody is; members and customers present themselves nowhere. */
function ownProfile(world: World, account: Account): Cook {
  const cook = partnerIn.cook(world, account)
  if (!cook) throw refuse('成为厨师后才能编辑简介')
  return cook
}

export const cookHandlers: Handler[] = [
  signedIn(
    api.apply,
    (form, account, world) => void applyAsCook(world, account, readApplication(form)),
  ),
  signedIn(api.getApplyInfo, (_, account, world) => {
    const application = cookApplications(world).get(account)
    if (!application) throw refuse('您还没有提交申请')
    return showCookApplication(application)
  }),
  open(api.nearCookList, (ask, {world}) =>
    pageOf(cooksNear(world, pointOf(ask)).map(showCook), ask),
  ),
  open(api.detail, (ask, {world}) => {
    const cook = chefOf(world, ask)
    return {cookInfo: showProfile(cook), user: {id: cook.account.id}}
  }),
  signedIn(api.myDetail, (_, account, world) => showProfile(ownProfile(world, account))),
  signedIn(api.saveProfile, (form, account, world) => {
    Object.assign(ownProfile(world, account), {
      profile: textOf(form, 'profile'),
      profileImgUrl: textOf(form, 'profileImgUrl'),
    })
  }),
  open(api.getFeastOrderList, (ask, {world}) =>
    pageOf(
      banquetsOf(world, chefOf(world, ask)).map(({id, neighbourhood, createTime}) => ({
        id,
        addr: neighbourhood,
        createTime,
      })),
      ask,
    ),
  ),
  open(api.countFeastOrderProductList, (ask, {world}) =>
    pageOf(productsFor(world, chefOf(world, ask)), ask),
  ),
]
