/*
 * Lets a cook keep templates of goods, change them and order from them. Templates of all cooks
 * share one array of the world, and each request narrows it to those of its account before looking
 * up an id. A template holds items of the same shape as list lines, so adding, summing and
 * ordering use the same functions as the purchase list. Items no longer offered stay in the
 * template and are shown as off the shelf, but sums and orders leave them out.
 */
import type {Id} from '@/api/common'
import {type CookReserveTemplate, reserveTemplates as api} from '@/api/reserveTemplates'
import {ProductStatus} from '@/core/codes'
import type {Account} from '../accounts/records'
import {centreOf} from '../agents/records'
import {gather, type GatheredGoods} from '../carts/records'
import type {Cook} from '../cooks/records'
import {offeredTo, productsOf} from '../goods/records'
import {pick} from '../pick'
import {find, need, numberOf, pageOf, quantityOf, refuse, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, takeOut, type World} from '../world'
import {orderGathered} from './orderGathered'
import {
  addTemplate,
  lineProfit,
  purchaseListOf,
  sumOfList,
  type Template,
  templates,
} from './records'

const {onShelf, offShelf} = ProductStatus

/** Whether an item can be ordered today. */
function isValidFor(world: World, cook: Cook) {
  // Fetched once for the returned check, which then serves all items of a request.
  const offered = offeredTo(world, cook)
  return ({product}: GatheredGoods) => offered.includes(product)
}

/**
 * The status shown is what holds for this cook, not the product's own: goods on sale elsewhere but
 * not offered to him appear as off the shelf.
 */
const show = (
  template: Template,
  isValid: (item: GatheredGoods) => boolean,
): CookReserveTemplate => ({
  ...pick(template, 'id', 'templateName', 'createTime', 'deskCount', 'description'),
  templateItems: template.items.map(item => ({
    id: item.id,
    feastProductName: item.product.name,
    feastProductUnitName: item.unit.unitName,
    imgUrl: item.product.imgUrl,
    specification: item.product.specification,
    price: item.unit.price,
    count: item.count,
    remark: item.remark,
    cookProfit: lineProfit('cook', item),
    productStatus: isValid(item) ? onShelf : offShelf,
  })),
})

/**
 * The result is a new array of the same templates. Changing one of them lasts, but removing one
 * has to be done on the world's array.
 */
const templatesOf = (world: World, account: Account) =>
  templates(world).filter(({owner}) => owner === account)

const templateIn = (world: World, account: Account, ask: Wire<{templateId: Id}>) =>
  find(templatesOf(world, account), need(ask, 'templateId'), '模板')

/**
 * The ask names only the item, so all of the account's templates are searched. The items come back
 * as the template's own array, which lets the caller delete from it.
 */
function itemIn(world: World, account: Account, ask: Wire<{itemId: Id}>) {
  const id = need(ask, 'itemId')
  const items = templatesOf(world, account)
    .map(template => template.items)
    .find(all => all.some(item => item.id === id))
  if (!items) throw refuse('商品不存在')
  return {items, item: find(items, id, '商品')}
}

function headOf(ask: Wire<Parameters<typeof api.add>[0]>) {
  const deskCount = numberOf(ask, 'deskCount')
  // Whole numbers from 0 to 500 pass, both ends included.
  if (!Number.isInteger(deskCount) || deskCount < 0 || deskCount > 500) throw refuse('桌数不正确')
  const templateName = need(ask, 'templateName')
  // A name of 20 characters passes, one of 21 is refused.
  if (templateName.length > 20) throw refuse('模板名称不能超过20个字')
  return {templateName, deskCount, description: textOf(ask, 'description')}
}

/**
 * A new id keeps the item apart from the list line it came from, and later changes of count or
 * remark touch only one of the two. Product and unit stay shared. Naming the fields leaves out the
 * owner and role that a list line also has.
 */
const copy = (line: GatheredGoods): GatheredGoods => {
  const {product, unit, count, remark} = line
  return {id: newId(), product, unit, count, remark}
}

export const templateHandlers: Handler[] = [
  signedInAs('cook', api.getMyPage, (ask, _, world, account) => {
    const {pages, list} = pageOf(templatesOf(world, account), ask)
    // The rows go without items, which only the detail request gives.
    const rows = list.map(template => pick(template, 'id', 'templateName', 'createTime'))
    return {pages, list: rows}
  }),
  signedInAs('cook', api.getDetail, (ask, cook, world, account) =>
    show(templateIn(world, account, ask), isValidFor(world, cook)),
  ),
  signedInAs('cook', api.add, (ask, _, world, owner) =>
    addTemplate(world, {owner, ...headOf(ask), items: []}),
  ),
  signedInAs('cook', api.update, (ask, _, world, account) => {
    const template = find(templatesOf(world, account), need(ask, 'id'), '模板')
    // The head is read before anything is assigned, so a refusal changes nothing. The items are
    // not part of it and stay.
    Object.assign(template, headOf(ask))
  }),
  signedInAs('cook', api.createByFeastCart, (ask, _, world, owner) => {
    const lines = purchaseListOf(world, 'cook', owner)
    if (lines.length === 0) throw refuse('代购清单是空的，请先添加商品')
    // The list keeps its lines, as the template gets copies.
    addTemplate(world, {owner, ...headOf(ask), items: lines.map(copy)})
  }),
  signedInAs('cook', api.del, (ask, _, world, account) =>
    takeOut(templates(world), [templateIn(world, account, ask)]),
  ),

  signedInAs('cook', api.addItem, (ask, cook, world, account) => {
    const {items} = templateIn(world, account, ask)
    // New items go straight into the template's own array, with none of the owner and role that a
    // list line needs.
    gather(productsOf(world, centreOf(world, cook)), items, ask, item => items.push(item))
  }),
  signedInAs('cook', api.delItem, (ask, _, world, account) => {
    const {items, item} = itemIn(world, account, ask)
    takeOut(items, [item])
  }),
  signedInAs('cook', api.modifyReserveTemplate, (ask, _, world, account) => {
    itemIn(world, account, ask).item.count = quantityOf(ask, 'count')
  }),
  signedInAs('cook', api.modifyReserveTemplateRemark, (ask, _, world, account) => {
    itemIn(world, account, ask).item.remark = textOf(ask, 'remark')
  }),
  signedInAs('cook', api.sumReserveTemplate, (ask, cook, world, account) =>
    sumOfList('cook', templateIn(world, account, ask).items.filter(isValidFor(world, cook))),
  ),

  signedInAs('cook', api.createReserveOrder, (ask, partner, world, account) => {
    // Nothing is taken out afterwards, so the template can be ordered from again. If no item is
    // left, the order is refused there.
    const lines = templateIn(world, account, ask).items.filter(isValidFor(world, partner))
    orderGathered(world, {role: 'cook', partner, account}, ask, lines)
  }),
]
