/*
 * Fills the world with sample purchase lists for two stores and a cook, and with 34 templates for
 * the same cook. Both are made from the banquet menus, whose amounts per table are multiplied by a
 * number of tables. The accounts and products must be in the world before this runs, since they
 * are looked up there.
 */
import {addDays} from '@/core/dates'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {GatheredGoods} from '../carts/records'
import {atWork} from '../daysAgo'
import {menus} from '../feastOrders/samples'
import {products, rowsOf} from '../goods/records'
import {newId, type World} from '../world'
import {addTemplate, type Gatherer, purchaseLines} from './records'

function gathered(world: World, goods: Record<string, number>, tables: number): GatheredGoods[] {
  // Takes the first row of each product and rounds up, so 0.5 a table for 9 tables gives 5. The
  // second product gets a remark, so both kinds of line occur.
  return Object.entries(goods).map(([name, perTable], index) => ({
    id: newId(),
    ...rowsOf(products(world).find(product => product.name === name)!)[0],
    count: Math.ceil(perTable * tables),
    remark: index === 1 ? '请切好装盘' : null,
  }))
}

/** Goods of last summer: a template keeps them though they are no longer sold. */
const summer = {'口味小龙虾（夏季）': 1}

const hints = ['主家人多，多备一成', '老人多，少放辣', '']

/** Lists that stores and cooks are gathering, and the cook's templates: more than a page. */
export function samplePurchaseLists(world: World) {
  const fill = (role: Gatherer, who: keyof typeof samplePhones, menu: keyof typeof menus) => {
    const owner = accountOf(world, samplePhones[who])!
    for (const line of gathered(world, menus[menu], 12)) {
      purchaseLines(world).push({owner, role, ...line})
    }
  }
  fill('merchant', '商户', '寿宴')
  fill('merchant', '白金商户', '乔迁宴')
  fill('cook', '厨师', '婚宴')

  const owner = accountOf(world, samplePhones.厨师)!
  const names = Object.keys(menus) as (keyof typeof menus)[]
  // Runs from the oldest to the newest, because each template is put in front of those before it.
  for (let age = 33; age >= 0; age -= 1) {
    const name = names[age % names.length]
    // Stays between 8 and 30: age 0 gives 8, age 5 gives 10.
    const deskCount = 8 + ((age * 5) % 23)
    // Every fourth template has the summer goods, the newest among them, since its age is 0. The
    // test of templates counts on that.
    const goods = age % 4 === 0 ? {...menus[name], ...summer} : menus[name]
    // The days go from 2 back for age 0 to 299 back for age 33.
    const time = atWork(addDays(new Date(), -2 - 9 * age), age)
    const template = {
      owner,
      templateName: `${name}${deskCount}桌`,
      deskCount,
      description: hints[age % hints.length],
      items: gathered(world, goods, deskCount),
    }
    addTemplate(world, template, time)
  }
}
