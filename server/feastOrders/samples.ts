import {PurchaseStatus} from '@/api/purchaseOrders'
import {LogStatus, LogType, OrderSource, OrderStatus, TakeStatus} from '@/core/codes'
import {addDays, dayText, timeText} from '@/core/dates'
import {inHundredths} from '@/core/money'
import {type Account, accountOf, openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {homeOf} from '../addresses/samples'
import {agentFor, agents, agentWorkers} from '../agents/records'
import {type Cook, cooks} from '../cooks/records'
import {at, atWork, daysAfter} from '../daysAgo'
import {pricedGoods, type PricedGoods, products, productsOf, rowsOf} from '../goods/records'
import {purchases, receivePurchase} from '../purchases/records'
import {approve, openReserveOrder} from '../reserveOrders/records'
import {stores} from '../stores/records'
import {confirm, draftPurchase, sendOrdered, stock, submit, transfer} from '../takeBills/procuring'
import {split, take} from '../takeBills/records'
import {ship, signForAll} from '../takeBills/shipments'
import type {World} from '../world'
import {reduce, takeBack} from './agentWork'
import {addSubOrder, type KeptFeastOrder, settledAmountOf, type TakeBill} from './records'

/** What a table of ten needs, in the product's first sales unit. */
export const menus = {
  婚宴: {
    清蒸鲈鱼: 1,
    白切三黄鸡: 1,
    梅菜扣肉: 1,
    白灼基围虾: 1,
    '衡南谷酒（喜宴装）': 2,
    喜糖礼包: 10,
    '一次性餐具（10人桌）': 1,
  },
  寿宴: {'土鸡汤（整鸡）': 1, 四喜丸子: 1, 红烧草鱼块: 1, 寿桃包: 1, 老窖米酒: 0.5},
  满月酒: {珍珠糯米丸: 1, 鲜肉水饺: 1, 上汤娃娃菜: 2, 椰子汁: 2},
  乔迁宴: {剁椒鱼头: 1, 土家红烧肉: 1, 永州血鸭: 1, 清炒时蔬: 2, 鲜榨橙汁: 2, 五香瓜子: 0.5},
  升学宴: {小炒黄牛肉: 1, 香酥鸡翅中: 1, 卤味拼盘: 1, 三鲜汤: 1, 时令水果拼盘: 1},
}

const {unpaid, toPickUp, toShip, shipped, signed, cancelled, refunded, done, settled, returned} =
  OrderStatus

type Row = [status: number, menu: keyof typeof menus, tables: number, host: string, place: string]

/** The sample customer's orders, the newest first. */
const customerRows: Row[] = [
  [unpaid, '婚宴', 18, '周建军', '大桥村村民委员会'],
  [unpaid, '满月酒', 4, '周秀兰', '清泉花园'],
  [unpaid, '寿宴', 10, '周秀兰', '清泉花园'],
  [toPickUp, '乔迁宴', 6, '周文斌', '新塘村卫生室'],
  [toShip, '升学宴', 12, '周子涵', '云集中心小学'],
  [toShip, '寿宴', 15, '周德福', '大桥村村民委员会'],
  [cancelled, '婚宴', 20, '周建军', '大桥村村民委员会'],
  [shipped, '乔迁宴', 8, '肖国强', '新塘村卫生室'],
  [shipped, '婚宴', 16, '周晓梅', '三塘福满楼宴会厅'],
  [signed, '满月酒', 5, '周文斌', '新塘村卫生室'],
  [signed, '寿宴', 9, '肖玉珍', '车江农贸市场'],
  [signed, '升学宴', 10, '肖俊杰', '车江中学'],
  [returned, '婚宴', 22, '周志鹏', '大桥村村民委员会'],
  [done, '乔迁宴', 7, '周秀兰', '清泉花园'],
  [refunded, '满月酒', 3, '周秀兰', '清泉花园'],
  [settled, '寿宴', 12, '周德福', '大桥村村民委员会'],
  [done, '婚宴', 25, '周晓梅', '三塘福满楼宴会厅'],
  [cancelled, '升学宴', 8, '周子涵', '云集中心小学'],
  [done, '寿宴', 6, '肖玉珍', '车江农贸市场'],
  [done, '乔迁宴', 5, '肖国强', '新塘村卫生室'],
]

/** What the sample store has ordered for families of its village. */
const storeRows: Row[] = [
  [unpaid, '寿宴', 8, '王春生', '大桥村村民委员会'],
  [toShip, '婚宴', 14, '王丽华', '新塘村卫生室'],
  [shipped, '满月酒', 6, '唐小军', '大桥村村民委员会'],
  [signed, '升学宴', 9, '王思雨', '云集中心小学'],
  [done, '乔迁宴', 10, '唐海生', '新塘村卫生室'],
  [done, '婚宴', 30, '王志远', '清泉大酒店'],
  [toPickUp, '婚宴', 11, '唐桂英', '大桥村村民委员会'],
  [settled, '寿宴', 7, '王春生', '大桥村村民委员会'],
  [done, '满月酒', 5, '唐小军', '新塘村卫生室'],
  [returned, '婚宴', 13, '王丽华', '新塘村卫生室'],
  [done, '升学宴', 16, '王思雨', '云集中心小学'],
  [done, '乔迁宴', 9, '唐海生', '车江农贸市场'],
  [settled, '婚宴', 20, '王志远', '清泉大酒店'],
  [done, '寿宴', 12, '唐桂英', '大桥村村民委员会'],
]

/** Sums begin with the month, be it today. */
const todaysRows: Row[] = [
  [toPickUp, '寿宴', 10, '唐德顺', '大桥村村民委员会'],
  [toPickUp, '升学宴', 8, '王海燕', '云集中心小学'],
]

const families = ['王', '唐', '肖', '周', '李', '刘', '谭', '贺']
const givenNames = ['国华', '建明', '春梅', '志军', '玉兰', '海燕', '德顺']
const halls = ['大桥村村民委员会', '新塘村卫生室', '云集中心小学', '清泉大酒店']

/** The store's banquets of the past year. */
const pastRows = Array.from({length: 28}, (_, index): Row => {
  const menu = Object.keys(menus)[index % 5] as keyof typeof menus
  const host = families[index % families.length] + givenNames[index % givenNames.length]
  return [done, menu, 6 + ((index * 7) % 20), host, halls[index % halls.length]]
})

/** What families ask for beside the goods. */
export const wishes = [
  '请在开席前一天下午送到',
  '村口路窄，请用小车送货',
  '到了先打电话，有人在路口接',
  '冰柜请早一天送到，要先通电',
  '老人多，菜不要太辣',
]

type Goods = Record<string, number>

/** What was added to the goods after the order was opened, by the order's status. */
const additions: Partial<Record<number, [audit: number, goods: Goods]>> = {
  [toShip]: [LogStatus.inAudit, {椰子汁: 6, 五香瓜子: 2}],
  [shipped]: [LogStatus.approved, {喜宴香烟: 10}],
  [done]: [LogStatus.rejected, {香辣蟹: 2}],
}

/** How far the bills of an order have come whose goods are on their way from everywhere. */
const {toBuy, toPickUp: arrived, taken} = TakeStatus
const onTheWay = [toBuy, arrived, toBuy, TakeStatus.toShip, taken, arrived]

/** Goods leave their suppliers the day before the banquet; what has arrived early, yesterday. */
function sentAt(time: Date): Date {
  const age = Math.floor((Date.now() - time.getTime()) / 86_400_000)
  return age > 1 ? daysAfter(time, Math.min(13, age - 1)) : new Date()
}

/** Buys and sends the goods of a bill, as far as they have come. */
function advance(world: World, bill: TakeBill, step: number, time: Date) {
  confirm(bill, `${bill.order.arrivalTime} 05:30:00`)
  if (step === toBuy) return
  if (bill.supplier.repositoryId) transfer(bill, [])
  else submit(world, draftPurchase(world, bill), time)
  if (step === TakeStatus.toShip) return
  sendOrdered(world, bill, sentAt(time))
  if (step === taken) take(bill)
}

/** A centre's goods for so many tables; nobody sells half a jar. */
export function goodsFor(
  world: World,
  menu: Goods,
  tables = 1,
  agent = agents(world)[0],
): PricedGoods[] {
  return Object.entries(menu).map(([productName, perTable]) => {
    const product = productsOf(world, agent).find(({name}) => name === productName)!
    const goods = pricedGoods(rowsOf(product)[0], Math.ceil(perTable * tables))
    return {...goods, remark: productName === '白切三黄鸡' ? '请切好装盘' : null}
  })
}

const sent: number[] = [shipped, signed, done, settled, returned]
const open: number[] = [unpaid, toPickUp, toShip, shipped]
const over: number[] = [done, settled, returned]

/** Two weeks after the order; what has not been handed over is still to come. */
function banquetDay(time: Date, status: number, index: number): Date {
  const planned = addDays(time, 14)
  const soon = addDays(new Date(), 1 + (index % 3))
  return open.includes(status) && planned < soon ? soon : planned
}

/** The sample cook serves every other order, his colleagues some of the older ones. */
function cookFor(world: World, index: number): Cook | undefined {
  const [cook, ...colleagues] = cooks(world)
  if (index % 2 === 0) return cook
  return index > 13 ? colleagues[((index - 1) / 2) % colleagues.length] : undefined
}

/** The distributor has collected what the family had still to pay. */
export const collect = (order: KeptFeastOrder) =>
  Object.assign(order, {
    orderStatus: done,
    realAmount: inHundredths(settledAmountOf(order) - order.depositAmount!),
  })

/** Orders in every status. */
export function sampleFeastOrders(world: World) {
  for (const {id, supplier} of products(world)) {
    if (supplier.repositoryId) stock(world).set(id, 600 + ((id * 37) % 900))
  }
  const openBy =
    (opener: Account, orderSource: number, daysApart: number, newest = 1) =>
    (row: Row, index: number) => {
      const [status, menu, tables, realName, placeName] = row
      const time = atWork(addDays(new Date(), -daysApart * index - newest), index + daysApart)
      const isOwn = orderSource === OrderSource.customer
      const userAddr = homeOf(world, realName, placeName)
      const owner = isOwn
        ? opener
        : openAccount(world, userAddr.cellphone, {nickName: userAddr.realName})
      const store = !isOwn || index % 3 === 0 ? stores(world)[0] : undefined
      const cook = cookFor(world, index)
      const banquet = banquetDay(time, status, index)
      const reserve = openReserveOrder(
        world,
        {
          opener,
          owner,
          orderSource,
          realName,
          cellphone: userAddr.cellphone,
          arrivalTime: dayText(banquet),
          userAddr,
          agent: agentFor(world, userAddr),
          store,
          cook: cook?.account,
          cookerCellphone: cook?.cellphone,
          description:
            index % 4 === 0 ? `${menu}${tables}桌，${wishes[(index / 4) % wishes.length]}` : null,
          fridgeCount: Math.ceil(tables / 10),
          tentCount: Math.ceil(tables / 8),
        },
        goodsFor(world, menus[menu], tables),
        time,
      )
      const order = approve(world, reserve, time)
      const later = daysAfter(time, 2)
      const [initial] = order.subOrders
      const addition = additions[status]
      if (addition) {
        const [audit, goods] = addition
        addSubOrder(order, LogType.added, goodsFor(world, goods), later).operateStatus = audit
      }
      if (status === shipped) {
        const {id, count} = initial.lines[0]
        reduce(order, initial, [{id, count: Math.ceil(count / 4)}])
      }
      const isSent = sent.includes(status)
      if (status === toPickUp || status === shipped || (isSent && index % 4 < 2)) {
        split(world, order, initial)
        const steps = status === toPickUp ? onTheWay : [status === shipped ? arrived : taken]
        initial.bills.forEach((bill, i) => advance(world, bill, steps[i % steps.length], time))
      }
      if (isSent) ship(order)
      if (isSent && status !== shipped) signForAll(order, at(banquet, 7, 10 + index))
      if (status === returned) {
        const {id, feastProductId} = initial.lines.at(-1)!
        const {mainUnit} = products(world).find(each => each.id === feastProductId)!
        takeBack(world, order, [{id, count: 1, unitId: mainUnit.id}])
      }
      const settledAt = daysAfter(time, 15)
      order.subOrders.slice(1).forEach((subOrder, turn) => {
        const isReturn = subOrder.operateType === LogType.returned
        subOrder.createTime = timeText(isReturn ? settledAt : daysAfter(time, 2 + turn))
      })
      if (status !== unpaid && status !== cancelled) {
        order.handlePerson = agentWorkers(world)[1].userId
        order.distributorName = agentWorkers(world)[index % 2 === 0 ? 0 : 3].userId
      }
      const updateTime = over.includes(status)
        ? timeText(settledAt)
        : order.subOrders.at(-1)!.createTime
      Object.assign(order, {orderStatus: status, updateTime})
      if (status === done) collect(order)
      // What went to the banquets of the past has long been received.
      for (const {purchase} of order.subOrders.flatMap(({bills}) => bills)) {
        if (over.includes(status) && purchase?.orderStatus === PurchaseStatus.shipped) {
          receivePurchase(purchase, at(banquet, 5, 35 + (purchase.id % 20)))
        }
      }
    }

  customerRows.forEach(openBy(accountOf(world, samplePhones.顾客)!, OrderSource.customer, 2))
  storeRows.concat(pastRows).forEach(openBy(stores(world)[0].account, OrderSource.goldStore, 5))
  todaysRows.forEach(openBy(stores(world)[0].account, OrderSource.goldStore, 0, 0))
  purchases(world).sort((a, b) => b.createTime.localeCompare(a.createTime))
}
