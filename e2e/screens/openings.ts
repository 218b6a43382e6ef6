import type {Page} from '@playwright/test'
import type {Id} from '@/api/common'
import {ApplyType} from '@/api/suppliers'
import {GroupOrderStatus, OrderSource, OrderStatus, ReserveStatus, TakeStatus} from '@/core/codes'
import {addDays, dayText} from '@/core/dates'
import type {Routes} from '@/screens/routes'
import {accounts} from '@/server/accounts/records'
import {agents, agentWorkers} from '@/server/agents/records'
import {findDay, leaves, repairs} from '@/server/attendance/records'
import {cooks} from '@/server/cooks/records'
import {dealers} from '@/server/dealers/records'
import {factories} from '@/server/factories/records'
import {feastOrders, type SubOrder} from '@/server/feastOrders/records'
import {feeBills} from '@/server/fees/records'
import {gradeApplications} from '@/server/fieldWork/records'
import {type Customer, visits} from '@/server/fieldWork/visits'
import {products} from '@/server/goods/records'
import {groupOrders} from '@/server/groupBuys/records'
import {notices} from '@/server/notices/records'
import {pointsOrders} from '@/server/points/records'
import {posts} from '@/server/posts/records'
import {shareModels, showModel} from '@/server/profitShares/records'
import {templates} from '@/server/purchaseLists/records'
import {cookbooks, cookMenus} from '@/server/recipes/records'
import {reserveOrders} from '@/server/reserveOrders/records'
import {stores} from '@/server/stores/records'
import {showSupplierApplication, supplierApplications} from '@/server/suppliers/applications'
import {showSupplier, suppliers} from '@/server/suppliers/records'
import {draftPurchase} from '@/server/takeBills/procuring'
import {showTakeBill, split} from '@/server/takeBills/records'
import type {Share, World} from '@/server/world'
import {closeTop, type Login, openRoute} from '../walk'
import {bill, purchase, purchaseReturn, staffMember} from './trade'

export type Visitor = Login | '游客'

/** One way to look at a screen. */
export type Opening<Params = object | undefined> = {
  /** Who is signed in; "游客" is nobody. */
  as: Visitor
  /** How one gets there, where the route alone doesn't do. */
  way?: (page: Page) => Promise<unknown>
  /** What is done after opening, to see more of the screen: a tab tapped, a dialog opened. */
  act?: (page: Page) => Promise<unknown>
  /** Tells several openings of one screen apart. */
  title?: string
  /** The button that leaves the screen, where it isn't the arrow of the title bar; null: none. */
  wayBack?: string | null
} & (undefined extends Params ? {params?: Given<Params>} : {params: Given<Params>})

/** Parameters as they are, or out of the sample data. */
type Given<Params> = Params | ((world: World) => Params)

type Openings = {
  // A route without a line here does not compile.
  [Name in Exclude<keyof Routes, 'MyTabs'>]: Opening<Routes[Name]> | Opening<Routes[Name]>[]
}

/** The id of the first record that has such fields. */
const idOf =
  <Row extends {id: Id}>(records: Share<Row[]>, fields: Partial<Row> = {}) =>
  (world: World) => {
    const isSuch = (row: Row) =>
      Object.entries(fields).every(([name, value]) => row[name as keyof Row] === value)
    return {id: records(world).find(isSuch)!.id}
  }

const weddingTemplate = idOf(templates, {templateName: '婚宴8桌'})

const tap = (name: string) => (page: Page) =>
  page.getByRole('button', {name, exact: true}).last().click()

const supplier = (world: World, name: string) =>
  showSupplier(suppliers(world).find(({shortName}) => shortName === name)!)

const application = (world: World, wanted: number) =>
  showSupplierApplication(supplierApplications(world).find(({type}) => type === wanted)!)

const yesterday = dayText(addDays(new Date(), -1))

/** A day on which the sample salesman forgot to sign out. */
const forgotten = (world: World) => findDay(world, agentWorkers(world)[1], yesterday)!

/** By hand, which leaves the phone the time to find itself. */
const openStoreMap = async (page: Page) => {
  await page.getByRole('tab', {name: '工作台'}).click()
  for (const name of ['门店管理', '门店地图']) await tap(name)(page)
}

/** A store or a cook as the page of a visit takes them. */
const toVisit = (customer: Customer) => {
  const {id, cellphone, address} = customer
  const shared = {id, cellphone, address, vistItemId: ''}
  return 'merchantName' in customer
    ? {...shared, userType: 10, name: customer.merchantName, imgUrl: customer.merchantImgUrl}
    : {...shared, userType: 20, name: customer.realName, imgUrl: customer.profileImgUrl}
}

/** A sub-order of a sample order. */
const logOf = (order: number, index: number) => (world: World) => ({
  id: feastOrders(world)[order].subOrders[index].id,
  type: 'logDetail' as const,
})

/** An order that the sample agent distributes. */
const distributed = (world: World, orderStatus: number) =>
  feastOrders(world).find(each => each.orderStatus === orderStatus && each.distributorName === 401)!

const billsOf = (orderStatus: number) => (world: World) => ({
  id: distributed(world, orderStatus).subOrders[0].id,
  type: 'takeBill' as const,
})

const billsByOrder = (orderStatus: number) => (world: World) => {
  const {id: orderId, subOrders} = distributed(world, orderStatus)
  return {orderId, logId: subOrders[0].id}
}

function splitOrder(world: World) {
  const order = distributed(world, OrderStatus.toShip)
  split(world, order, order.subOrders[0])
  return {logId: order.subOrders[0].id}
}

async function confirmBill(page: Page) {
  await tap('确定')(page)
  await page.getByText('确认提货单', {exact: true}).click()
}

const billsToBuy = (world: World) =>
  distributed(world, OrderStatus.toPickUp).subOrders[0].bills.filter(
    ({takeStatus}) => takeStatus === TakeStatus.toBuy,
  )

function draftOrder(world: World) {
  const [bill] = billsToBuy(world)
  const {id: logId} = billsOf(OrderStatus.toPickUp)(world)
  return {orderId: draftPurchase(world, bill).id, distributionInfo: showTakeBill(bill), logId}
}

function warehouseBill(world: World) {
  const bill = billsToBuy(world).find(({supplier}) => supplier.repositoryId)!
  return {takeBill: showTakeBill(bill), logId: billsOf(OrderStatus.toPickUp)(world).id}
}

/** A sub-order whose goods went to the family at once. */
const shipped = (isSigned: boolean) => (world: World) => {
  const subOrders = feastOrders(world)
    .filter(({distributorName}) => distributorName === 401)
    .flatMap(order => order.subOrders)
  const isIt = ({shipment}: SubOrder) => shipment && Boolean(shipment.signTime) === isSigned
  return {id: subOrders.find(isIt)!.id}
}

const servedBy = (role: 'merchant' | 'cook') => (world: World) =>
  feastOrders(world).find(
    ({orderStatus, ...order}) =>
      orderStatus === OrderStatus.returned && order[role === 'cook' ? 'cookerId' : 'merchantId'],
  )!

async function reduce(page: Page) {
  await page.getByText('减货', {exact: true}).first().click()
  await page.getByText('确定', {exact: true}).click()
}

/** An order that somebody of a role has opened, as its editor and its catalogue are opened. */
const openedBy = (orderSource: number, orderStatus: number) => (world: World) => ({
  type: 'edit' as const,
  ...idOf(reserveOrders, {orderSource, orderStatus})(world),
})
const goodsFor = (orderSource: number) => (world: World) => ({
  type: 'reserveOrder' as const,
  orderId: openedBy(orderSource, ReserveStatus.draft)(world).id,
})

/** Sends what an earlier screen would have sent. */
const send = (page: Page, path: string, fields: Record<string, string>) =>
  page.evaluate(
    ([url, body]) =>
      fetch(url, {
        method: 'POST',
        headers: {'DU-DAD-SESSION': sessionStorage.token},
        body: new URLSearchParams(body),
      }),
    [`/api${path}`, fields] as const,
  )

async function fillCart(page: Page) {
  const goods = {feastProductId: '1001', feastProductUnitId: '5001', count: '2'}
  await send(page, '/feast/addFeastCart', goods)
  await openRoute(page, 'BanquetCart')
}

const tapTab = (name: string) => (page: Page) => page.getByRole('tab', {name}).last().click()

const chefOf = (world: World) => ({userId: cooks(world)[0].account.id})

async function fillGroupCart(page: Page) {
  // The shop finds the store where the goods will wait.
  await openRoute(page, 'GroupBuy')
  await page.getByText('更换提货点').waitFor()
  for (const groupbuyProductId of ['3001', '3008', '3033']) {
    await send(page, '/groupbuy/addCart', {groupbuyProductId, count: '2'})
  }
  await openRoute(page, 'GroupCart')
}

async function fillPointsCart(page: Page) {
  for (const integralProductId of ['6002', '6004']) {
    await send(page, '/integralProduct/addCart', {integralProductId, count: '1'})
  }
  await openRoute(page, 'PointsCart')
}

/** Goes on from a filled cart with all that is in it. */
const settle = (fill: (page: Page) => Promise<void>) => async (page: Page) => {
  await fill(page)
  await page.getByRole('checkbox', {name: '全选'}).click()
  await page.getByText('去结算').click()
  await page.getByRole('button', {name: /^提交/}).waitFor()
}

const idOfDish = (world: World) => ({feastProductId: idOf(products, {name: '卤味拼盘'})(world).id})

async function tickTwoProducts(page: Page) {
  await page.getByText('管理', {exact: true}).click()
  for (const name of ['清蒸鲈鱼', '剁椒鱼头']) await page.getByRole('checkbox', {name}).click()
}

async function pickMaterials(page: Page) {
  for (const index of [0, 1]) {
    await page.getByText('添加', {exact: true}).nth(index).click()
    await page
      .getByText('份', {exact: true})
      .or(page.getByText('条', {exact: true}))
      .last()
      .waitFor()
    await page.getByText('确定', {exact: true}).click()
  }
  await page.getByText('查看列表').click()
}

/** How each screen is opened by the walk over all of them, by screen folder. */
// prettier-ignore
export const openings: Openings = {
  // account
  MyTab: [{as: '顾客'}, {as: '游客', title: 'guest'}],
  AgreeLicensePage: {as: '游客', wayBack: '同意'},
  BackPwd: {as: '游客'},
  BankInfo: {as: '顾客'},
  Bill: {as: '顾客'},
  BindWechat: {as: '游客'},
  ChangeNickName: {as: '顾客'},
  CommonWebview: {as: '顾客', params: {title: '隐私政策', url: '/pages/newcust_privacy.html'}},
  Login: {as: '游客'},
  LoginWithCaptcha: {as: '游客'},
  MyWallet: {as: '顾客'},
  PravacyPolicy: {as: '游客'},
  Register: {as: '游客'},
  SetPassword: {as: '游客', params: {cellphone: '13900000001', code: '123456', type: 1}},
  Setting: {as: '顾客'},
  UserProfile: {as: '顾客'},
  Withdraw: {as: '顾客'},

  // home
  HomeTab: {as: '顾客'},
  JoinUs: {as: '顾客'},
  Search: {as: '顾客'},

  // places
  Address: {as: '顾客'},
  EditAddress: {as: '顾客', params: {title: '新增地址'}},
  feastReserveOrderAddr: {as: '商户', params: world => ({userId: accounts(world)[0].id})},
  MapViewSelect: {as: '顾客', params: {type: 'ShowMapView'}},
  SearchLocation: {as: '顾客', params: {type: 'ShowMapView'}, act: page => page.getByPlaceholder('选择城市、小区、写字楼、学校').last().fill('大桥')},
  SelectCityPage: {as: '顾客', params: {}},
  SelectLocation: {as: '顾客'},
  SettlementAddr: {as: '顾客', params: {}},

  // posts
  CustPublish: [{as: '顾客', params: {type: 'all'}}, {as: '顾客', title: 'my', params: {type: 'my'}}],
  CustPublishAdd: [{as: '顾客', params: {type: 'add'}}, {as: '顾客', title: 'edit', params: world => ({type: 'edit', id: posts(world).find(({writer}) => writer === accounts(world)[0])!.id})}],
  CustPublishDetail: {as: '顾客', params: idOf(posts)},

  // shop
  Banquet: [{as: '顾客'}, {as: '顾客', title: 'add', act: tap('添加清蒸鲈鱼')}],
  BanquetCart: [{as: '顾客'}, {as: '顾客', title: 'filled', way: fillCart}],
  BanquetDetail: {as: '顾客', params: {proId: 1001}},
  BanquetIntroduce: {as: '顾客'},
  ComboDetail: {as: '顾客', params: {id: 2001}},
  ComboList: {as: '顾客'},
  SearchResult: {as: '顾客', wayBack: null},
  SettleAccount: {as: '顾客', way: settle(fillCart)},

  // orders
  AgentFeast: {as: '代理商'},
  AgentFeastOrder: {as: '代理商'},
  AgentFeastOrderDetail: [
    {as: '代理商', params: idOf(feastOrders)},
    {as: '业务员', title: 'salesman', params: idOf(feastOrders)},
    {as: '代理商', title: 'shipped', params: idOf(feastOrders, {orderStatus: OrderStatus.shipped, distributorName: 401})},
    {as: '代理商', title: 'signed', params: idOf(feastOrders, {orderStatus: OrderStatus.signed})},
  ],
  AgentFeastOrderLogDetail: [
    {as: '代理商', params: logOf(4, 0)},
    {as: '代理商', title: 'in audit', params: logOf(4, 1)},
    {as: '代理商', title: 'bills', params: billsOf(OrderStatus.toPickUp)},
    {as: '代理商', title: 'arrived', params: billsOf(OrderStatus.toPickUp), act: page => page.getByRole('tab').nth(1).click()},
  ],
  AgentFeastOrderReduceProductList: {
    as: '代理商',
    params: world => {
      const [{id, lines}] = feastOrders(world)[4].subOrders
      return {id, orderItems: lines}
    },
    act: reduce,
  },
  AgentFeastOrderRefund: {as: '代理商', params: idOf(feastOrders, {orderStatus: OrderStatus.signed})},
  AgentFeastOrderAddProductList: {as: '代理商', params: idOf(feastOrders, {orderStatus: OrderStatus.toShip})},
  BanquetOrderDetail: [{as: '顾客', params: idOf(feastOrders)}, {as: '顾客', title: 'shipped', params: idOf(feastOrders, {orderStatus: OrderStatus.shipped})}],
  BanquetOrderDetailAddProd: {as: '顾客', params: idOf(feastOrders)},
  BanquetOrderDetailLogDetail: {as: '顾客', params: world => ({id: feastOrders(world)[4].subOrders[0].id})},
  BanquetOrderDetailProductList: {as: '顾客', params: world => ({orderId: feastOrders(world)[0].id})},
  BanquetOrderList: {as: '顾客', params: {status: 10}},
  BanquetReserveOrderDetail: {as: '顾客', params: idOf(reserveOrders)},
  BanquetReserveOrderList: {as: '顾客'},
  CookerOrderDetail: {as: '厨师', params: idOf(feastOrders)},
  CookerOrderList: {as: '厨师'},
  CookFeast: {as: '厨师'},
  CookFeastOrder: {as: '厨师'},
  CookFeastOrderDetail: {as: '厨师', params: world => ({id: servedBy('cook')(world).id})},
  CookFeastOrderLogDetail: {as: '厨师', params: world => ({id: servedBy('cook')(world).subOrders[0].id})},
  MerchantFeastOrder: {as: '商户'},
  MerchantFeastOrderDetail: {as: '商户', params: world => ({id: servedBy('merchant')(world).id})},
  MerchantFeastOrderLogDetail: {as: '商户', params: world => ({id: servedBy('merchant')(world).subOrders[0].id})},

  // workbench
  // A store's and a supplier's begins with another screen on top.
  WorkbenchTab: [
    {as: '代理商'},
    {as: '商户', title: 'store', act: closeTop},
    {as: '供应商', title: 'supplier', act: closeTop},
    {as: '厨师', title: 'chef'},
    {as: '会员', title: 'member'},
    {as: '顾客', title: 'customer'},
  ],
  Agent: {as: '顾客', params: {type: 2, cellphone: '13900000002', agent: null}},
  CheckAgentExist: {as: '顾客'},
  CheckFactoryExist: {as: '顾客'},
  CheckMerchantExist: {as: '顾客'},
  EnterPage: [
    {as: '顾客', params: {type: 2, cellphone: '13900000002', merchant: null}},
    {
      as: '顾客',
      title: 'known',
      params: {
        type: 1,
        cellphone: '13800000003',
        merchant: {id: 301, merchantName: '向阳村服务站', address: '向阳村12号', telephone: '8550301'},
      },
    },
  ],
  FeastInfo: {as: '会员'},
  MyIncomeList: {as: '代理商', params: {userType: 4}},
  Supplier: {as: '顾客', params: {type: 2, cellphone: '13900000002', factory: null}},
  WorkbenchTabEditTextPage: {as: '代理商', params: {title: '编辑产品备注', text: '请切好装盘'}},

  // reserve
  CookFeastServeOrder: {as: '厨师'},
  CookFeastServeOrderDetail: [
    {as: '厨师', params: {type: 'add'}},
    {as: '厨师', title: 'draft', params: openedBy(OrderSource.cook, ReserveStatus.draft)},
    {as: '厨师', title: 'approved', params: openedBy(OrderSource.cook, ReserveStatus.approved)},
  ],
  CookFeastServeOrderDetailProdList: {as: '厨师', params: goodsFor(OrderSource.cook)},
  feastReserveOrder: {as: '代理商'},
  feastReserveOrderAddCookApply: [
    {as: '代理商', params: {}},
    {as: '代理商', title: 'known number', params: {cookerCellphone: '13900002222'}},
  ],
  feastReserveOrderAddProduct: [
    {as: '代理商', params: goodsFor(OrderSource.agent)},
    {as: '代理商', title: 'gift', params: world => ({...goodsFor(OrderSource.agent)(world), type: 'reserveOrderBonus'}), act: tap('添加剁椒鱼头')},
  ],
  feastReserveOrderDetail: [
    {as: '代理商', params: {type: 'add'}},
    {as: '代理商', title: 'draft', params: openedBy(OrderSource.agent, ReserveStatus.draft)},
    {as: '代理商', title: 'in audit', params: openedBy(OrderSource.goldStore, ReserveStatus.inAudit)},
    {as: '业务员', title: 'approved', params: openedBy(OrderSource.agent, ReserveStatus.approved)},
  ],
  feastReserveOrderSelectMerchant: {as: '代理商', params: {merchantRank: 3}},
  MerchantFeastServeOrder: [{as: '商户'}, {as: '白金商户', title: 'platinum'}],
  MerchantFeastServeOrderAddCookApply: {as: '商户', params: {cookerCellphone: '13900002222'}},
  MerchantFeastServeOrderDetail: [
    {as: '商户', params: {type: 'add'}},
    {as: '商户', title: 'rejected', params: openedBy(OrderSource.goldStore, ReserveStatus.rejected)},
    {as: '商户', title: 'of another', params: openedBy(OrderSource.customer, ReserveStatus.approved)},
  ],
  MerchantFeastServeOrderDetailProdList: {as: '商户', params: goodsFor(OrderSource.goldStore)},

  // takeBills
  AgentFeastOrderLogList: {as: '代理商', params: world => ({feastOrderId: idOf(feastOrders, {orderStatus: OrderStatus.toPickUp})(world).id})},
  AgentFeastShipment: {as: '代理商'},
  AgentFeastShipmentDetail: [
    {as: '代理商', params: shipped(false)},
    {as: '代理商', title: 'signed', params: shipped(true)},
  ],
  AgentFeastShipmentOrderDetail: {as: '代理商', params: idOf(feastOrders, {orderStatus: OrderStatus.shipped})},
  AgentFeastTakeBill: {as: '代理商'},
  AgentFeastTakeBillDetail: [
    {as: '代理商', params: billsByOrder(OrderStatus.toPickUp)},
    {as: '代理商', title: 'counting', params: billsByOrder(OrderStatus.shipped), act: tap('修改')},
  ],
  AgentFeastTakeBillItemStatistics: {as: '代理商', params: {feastProductId: 1002, productName: '剁椒鱼头', startDate: '', endDate: ''}},
  AgentFeastTakeBillPreview: [
    {as: '代理商', params: splitOrder, act: tap('确定')},
    {as: '代理商', title: 'confirming', params: splitOrder, act: confirmBill},
  ],
  AgentFeastTakeBillStatistics: {as: '代理商'},
  agentRepoAllocaitonPreview: {as: '代理商', params: warehouseBill},
  agentReserveOrderPreview: [
    {as: '代理商', params: draftOrder},
    {as: '代理商', title: 'no place', params: world => ({...draftOrder(world), distributionInfo: undefined})},
    {as: '代理商', title: 'remark', params: draftOrder, act: page => page.getByText('编辑', {exact: true}).first().click()},
  ],
  agentTakeBillOrderDetail: {as: '代理商', params: world => ({logId: billsOf(OrderStatus.toPickUp)(world).id})},

  // purchaseLists
  CookFeastCartFullProdList: [
    {as: '厨师'},
    {as: '厨师', title: 'quantity', act: tap('添加清蒸鲈鱼')},
  ],
  CookFeastCartProdList: {as: '厨师'},
  CookFeastCartSettleOrder: {as: '厨师'},
  CookFeastRecomProdList: {as: '厨师'},
  CookFeastReserveTemplate: {as: '厨师'},
  CookFeastReserveTemplateAddProduct: {as: '厨师', params: world => ({templateId: weddingTemplate(world).id})},
  CookFeastReserveTemplateDetail: [
    {as: '厨师', params: world => ({...weddingTemplate(world), type: 'edit'})},
    {as: '厨师', title: 'new', params: {id: '', type: 'add'}},
  ],
  CookFeastReserveTemplateSettle: {as: '厨师', params: weddingTemplate},
  MerchantFeastCart: [{as: '商户'}, {as: '白金商户', title: 'platinum'}],
  MerchantFeastProductList: [
    {as: '商户', wayBack: '管理中心'},
    {as: '白金商户', title: 'platinum', wayBack: '管理中心'},
  ],
  MerchantFeastSettlement: [
    {as: '商户'},
    {as: '商户', title: 'for a host', act: page => page.getByRole('checkbox').click()},
    {as: '白金商户', title: 'platinum'},
  ],

  // merchant
  MerchantFeast: [{as: '商户'}, {as: '白金商户', title: 'platinum'}],

  // agent/catalogue
  agentAddFeastNotice: [
    {as: '代理商', params: {type: 'add'}},
    {as: '代理商', title: 'edit', params: world => ({type: 'edit', ...idOf(notices, {title: '新菜试做邀请'})(world)})},
  ],
  agentFeastNotice: {as: '代理商'},
  agentFeastNoticeDetail: {as: '代理商', params: idOf(notices, {title: '节假日配送安排'})},
  agentShareProfit: {as: '代理商'},
  agentShareProfitDetail: {as: '代理商', params: {id: 6003}},
  agentShareProfitTemplate: {as: '代理商'},
  agentShareProfitTemplateDetail: [
    {as: '代理商', params: {type: 'add'}},
    {as: '代理商', title: 'edit', params: world => ({type: 'edit', item: showModel(shareModels(world)[4])})},
  ],
  cookFeastNotice: {as: '厨师'},
  cookFeastNoticeDetail: {as: '厨师', params: idOf(notices, {title: '食品安全培训'})},
  feastBatchDetail: {as: '代理商'},
  feastBatchMaterialList: [
    {as: '代理商', params: idOfDish},
    {as: '代理商', title: 'picked', params: idOfDish, act: pickMaterials},
  ],
  feastBatchPage: {as: '代理商'},
  feastBatchProductDetail: [
    {as: '代理商', params: {feastProductId: 1002}},
    {as: '代理商', title: 'dish', params: idOfDish},
    {
      as: '代理商',
      title: 'price',
      params: {feastProductId: 1002},
      act: page => page.getByText('修改', {exact: true}).nth(4).click(),
    },
  ],
  feastBatchProductList: [
    {as: '代理商'},
    {as: '代理商', title: 'selecting', act: tickTwoProducts},
  ],
  merchantFeastNotice: {as: '商户'},
  merchantFeastNoticeDetail: {as: '商户', params: idOf(notices, {title: '节假日配送安排'})},

  // agent/purchasing
  agentAddAgentSupplier: {as: '代理商', params: world => ({item: factories(world)[14]})},
  agentAddAgentSupplierList: {as: '代理商'},
  agentAddAgentSupplierListByMap: [{as: '代理商'}, {as: '代理商', title: 'callout', act: tap('云集粮油批发部')}],
  agentAddAgentUnrelatedSupplier: [
    {as: '代理商'},
    {as: '代理商', title: 'edit', params: world => ({item: supplier(world, '春生土鸡'), pageType: 'edit'})},
  ],
  agentAddRepoSupplier: [
    {as: '代理商'},
    {as: '代理商', title: 'picking', act: tap('关联仓库')},
    {as: '代理商', title: 'edit', params: world => ({item: supplier(world, '宴席仓库'), pageType: 'edit'})},
  ],
  agentAgentSupplier: [{as: '代理商'}, {as: '代理商', title: 'menu', act: tap('更多')}],
  agentAgentSupplierApply: {as: '代理商'},
  agentAgentSupplierApplyDetail: {as: '代理商', params: world => application(world, ApplyType.factoryChanges)},
  agentAgentSupplierDetail: [
    {as: '代理商', params: world => ({item: supplier(world, '湘江食品')})},
    {as: '代理商', title: 'warehouse', params: world => ({item: supplier(world, '宴席仓库')})},
    {as: '代理商', title: 'entered', params: world => ({item: supplier(world, '春生土鸡')})},
  ],
  AgentFactoryBalance: {as: '代理商', params: {item: {factoryId: 501, factoryName: '湘江食品厂', totalBalanceAmount: 0, noBalanceAmount: 0}}},
  AgentFactoryBalanceDetail: [
    {as: '代理商', params: bill('open')},
    {as: '代理商', title: 'paying', params: bill('confirmed')},
    {as: '代理商', title: 'settled', params: bill('settled')},
  ],
  AgentFactoryBalanceTotal: {as: '代理商'},
  agentModifyAgentSupplier: {as: '代理商', params: world => ({item: supplier(world, '回雁酒业')})},
  AgentOrder: {as: '代理商'},
  AgentOrderAddRefond: {as: '代理商', params: purchase('received')},
  AgentOrderDetail: [
    {as: '代理商', params: purchase('shipped')},
    {as: '代理商', title: 'counting', params: purchase('shipped'), act: tap('修改')},
    {as: '代理商', title: 'received', params: purchase('received')},
  ],
  AgentOrderRefond: {as: '代理商'},
  AgentOrderRefondDetail: {as: '代理商', params: purchaseReturn('agent')},

  // factory
  factoryAddAgentSupplier: {as: '供应商', params: world => ({item: agents(world).at(-1)!})},
  factoryAddAgentSupplierList: {as: '供应商'},
  factoryAddAgentSupplierListByMap: {as: '供应商'},
  FactoryAgentFeastReserveProdStatistics: {as: '供应商', wayBack: '返回'},
  factoryAgentOrder: {as: '供应商'},
  factoryAgentOrderDetail: [
    {as: '供应商', params: purchase('toShip', false)},
    {as: '供应商', title: 'price', params: purchase('toShip'), act: tap('修改发货价')},
    {as: '供应商', title: 'sent', params: purchase('shipped', false)},
  ],
  factoryAgentOrderItemStatistics: {as: '供应商', params: () => ({factoryProductId: 7014, productName: '土家红烧肉'})},
  factoryAgentOrderManage: {as: '供应商'},
  factoryAgentOrderRefond: {as: '供应商'},
  factoryAgentOrderRefondDetail: {as: '供应商', params: purchaseReturn('factory')},
  factoryAgentOrderStatistics: {as: '供应商'},
  factoryAgentSupplier: {as: '供应商'},
  factoryAgentSupplierApply: {as: '供应商'},
  factoryAgentSupplierApplyDetail: {as: '供应商', params: world => application(world, ApplyType.agentBinds)},
  factoryAgentSupplierDetail: {as: '供应商', params: world => ({item: supplier(world, '湘江食品')})},
  FactoryFactoryBalance: {as: '供应商', params: {item: {agentId: 41, agentName: '衡南县服务中心', balancedAmount: 0, noBalanceAmount: 0}}},
  FactoryFactoryBalanceDetail: [
    {as: '供应商', params: bill('submitted')},
    {as: '供应商', title: 'disputing', params: bill('submitted'), act: tap('金额异议')},
    {as: '供应商', title: 'paid', params: bill('paid')},
  ],
  FactoryFactoryBalanceTotal: {as: '供应商'},
  factoryModifyAgentSupplier: {as: '供应商', params: world => ({item: supplier(world, '湘江食品')})},
  factoryProdManageList: [{as: '供应商'}, {as: '供应商', title: 'editing', act: tap('编辑')}],
  factoryStaffManageDetail: {as: '供应商', params: world => ({item: staffMember(world)})},
  factoryStaffManageEdit: [
    {as: '供应商', params: {type: 'add'}},
    {as: '供应商经理', title: 'edit', params: world => ({type: 'edit', item: staffMember(world)})},
  ],
  factoryStaffManageList: {as: '供应商'},
  FactoryUserAgent: [{as: '供应商'}, {as: '供应商经理', title: 'manager'}],
  FactoryUserAgentAdd: {as: '供应商经理'},
  FactoryUserAgentDetail: {as: '供应商', params: idOf(dealers)},
  FactoryUserAgentMap: {as: '供应商'},

  // chef
  ApplyInfo: {as: '会员'},
  ChefApply: {as: '顾客', params: {type: 1}},
  ChefInfo: [{as: '厨师'}, {as: '厨师', title: 'books', act: tapTab('菜谱')}],
  ChefIntro: {as: '厨师'},
  ChefList: {as: '顾客'},
  CookBookCommentList: {as: '顾客', params: idOf(cookbooks)},
  CookBookDetail: {as: '顾客', params: idOf(cookbooks)},
  CookBookList: {as: '顾客'},
  CookMenuCommentList: {as: '顾客', params: idOf(cookMenus)},
  CookMenuDetail: {as: '顾客', params: idOf(cookMenus)},
  CookMenuList: {as: '顾客'},
  CreatCookbook: [{as: '厨师'}, {as: '厨师', title: 'edited', act: tap('编辑')}],
  CreatMenu: {as: '厨师'},
  MyCookBookList: {as: '厨师'},
  MyCookMenuList: {as: '厨师'},
  UserInfo: ['最近', '常用', '菜单', '菜谱'].map(title => ({
    as: '顾客' as const,
    title,
    act: tapTab(title),
    params: chefOf,
  })),

  // mall
  GroupBuy: [{as: '顾客'}, {as: '顾客', title: 'stores', act: page => page.getByText('更换提货点').click()}],
  GroupCart: [{as: '顾客'}, {as: '顾客', title: 'filled', way: fillGroupCart}],
  GroupIntroduce: {as: '顾客'},
  GroupOrderDetail: [{as: '顾客', params: idOf(groupOrders)}, {as: '顾客', title: 'done', params: idOf(groupOrders, {orderStatus: GroupOrderStatus.done})}],
  GroupOrderList: {as: '顾客'},
  GroupProDetail: {as: '顾客', params: {proId: 3002}},
  GroupSettle: {as: '顾客', way: settle(fillGroupCart)},
  PointsCart: [{as: '顾客'}, {as: '顾客', title: 'filled', way: fillPointsCart}],
  PointsDecrease: {as: '顾客'},
  PointsIncrease: {as: '顾客'},
  PointsMall: {as: '顾客'},
  PointsOrderDetail: {as: '顾客', params: idOf(pointsOrders)},
  PointsOrderList: {as: '顾客', params: {status: 0}},
  PointsPay: {as: '顾客', way: settle(fillPointsCart)},
  PointsProductDetail: {as: '顾客', params: {id: 6001}},

  // agent/finance
  AgentFinance: {as: '代理商'},
  AgentFinanceCashFee: {as: '代理商'},
  AgentFinanceCashFeeAddEntry: {as: '代理商'},
  AgentFinanceCashFeeDetail: {as: '代理商', params: world => ({id: feeBills(world).at(-1)!.id})},
  AgentFinanceCashFeeEdit: {as: '代理商', params: {type: 'add'}},
  AgentFinanceCashFeeTypeList: {as: '代理商'},
  AgentFinanceFee: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentFinanceFeeAddEntry: {as: '代理商'},
  AgentFinanceFeeDetail: {as: '代理商', params: world => ({id: feeBills(world).at(-2)!.id})},
  AgentFinanceFeeEdit: [
    {as: '代理商', params: {type: 'add'}},
    {as: '代理商', title: 'edit', params: world => ({type: 'edit', id: feeBills(world).at(-2)!.id})},
  ],
  AgentFinanceFeeTypeList: {as: '代理商'},
  AgentFinanceFeeTypeSummary: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentFinanceFeeTypeSummaryDetail: {
    as: '代理商',
    params: {typeName: '差旅费', inOutTypeId: 701, userId: '', userRealName: '', dateFrom: '2024-01-01', dateTo: ''},
  },

  // agent/attendance
  AgentAttendManage: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentAttendManageLeaveMyAdd: [
    {as: '业务员', params: {type: 'add'}},
    {as: '业务员', title: 'edit', params: world => ({type: 'edit', leaveId: leaves(world).at(-4)!.id})},
  ],
  AgentAttendManageLeaveMyDetail: [
    {as: '代理商', params: world => ({leaveId: leaves(world).at(-2)!.id})},
    {as: '业务员', title: 'own', params: world => ({leaveId: leaves(world).at(-4)!.id})},
    {as: '代理商', title: 'audit', params: world => ({leaveId: leaves(world).at(-3)!.id}), act: tap('审核')},
  ],
  AgentAttendManageMyLeave: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentAttendManageParam: {as: '代理商'},
  AgentAttendManageRepairDetail: {as: '代理商', params: world => ({attendRepairId: repairs(world).at(-1)!.id})},
  AgentAttendManageRepairList: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentAttendManageRestSet: [{as: '代理商'}, {as: '代理商', title: 'add', act: tap('新增')}],
  AgentAttendManageSignAddRepairPage: {as: '业务员', params: world => ({repairType: 20, attendInfoId: forgotten(world).id, attendDate: yesterday})},
  AgentAttendManageSignDetailPage: [
    {as: '代理商', params: world => ({infoId: repairs(world).at(-1)!.day.id})},
    {as: '业务员', title: 'forgotten', params: world => ({infoId: forgotten(world).id})},
  ],
  AgentAttendManageSignListPage: [{as: '代理商'}, {as: '业务员', title: 'salesman'}],
  AgentAttendManageSignManagePage: {as: '业务员'},
  AgentAttendManageSignPage: [{as: '业务员'}, {as: '业务员', title: 'signing', act: tap('上午签到')}],

  // agent/field
  AgentCookManage: {as: '业务员'},
  AgentCookManageAddApply: {as: '业务员', params: {cookerCellphone: '13907349999'}},
  AgentCookManageApplyDetail: {as: '业务员', params: idOf(cooks)},
  AgentCookManageApplyList: {as: '业务员'},
  AgentCookManageDetail: [
    {as: '业务员', params: idOf(cooks)},
    {as: '业务员', title: 'unvisited', params: world => ({id: cooks(world).at(-1)!.id})},
  ],
  AgentCookManageIndex: {as: '业务员'},
  AgentCookManageMap: [{as: '业务员'}, {as: '业务员', title: 'opened', act: tap('谢桂兰')}],
  AgentCustVisitCook: {as: '业务员', params: idOf(stores)},
  AgentCustVisitLeave: [
    {as: '业务员', params: world => ({item: toVisit(stores(world)[0])})},
    {as: '业务员', title: 'recorded', params: world => ({item: toVisit(visits(world)[1].customer)})},
    {as: '业务员', title: 'cook', params: world => ({item: toVisit(cooks(world)[0])})},
  ],
  AgentCustVisitMap: [{as: '业务员'}, {as: '业务员', title: 'opened', act: tap('云集烟酒行')}],
  AgentGoldenMerchant: {as: '业务员'},
  AgentGoldenMerchantDetail: [
    {as: '业务员', params: idOf(stores)},
    {as: '代理商', title: 'customer', params: world => ({id: gradeApplications(world)[0].store.id})},
    {as: '代理商', title: 'upgrade', params: world => ({id: stores(world).at(-1)!.id}), act: tap('申请升级金牌')},
  ],
  AgentGoldenMerchantMap: [
    {as: '业务员'},
    {as: '业务员', title: 'range', act: page => page.getByRole('switch').click()},
    {as: '业务员', title: 'opened', way: openStoreMap, act: tap('云集烟酒行')},
  ],
  AgentMerchant: {as: '业务员'},
  AgentMerchantApplyAdd: {as: '业务员'},
  AgentMerchantApplyDetail: [
    {as: '代理商', params: idOf(gradeApplications)},
    {as: '代理商', title: 'refused', params: idOf(gradeApplications, {checkStatus: 30})},
    {as: '代理商', title: 'refusing', params: idOf(gradeApplications), act: tap('审核拒绝')},
  ],
  AgentMerchantApplyList: {as: '业务员'},
  AgentUserMerchant: {as: '业务员'},

  // demo
  BillDetail: {as: '顾客'},
  Feast: {as: '顾客', wayBack: null},
  GoodsDetail: [{as: '顾客'}, {as: '顾客', title: 'choice', act: tap('加入购物车')}],
  Mine: {as: '顾客', wayBack: null},
  MyTopic: {as: '顾客', wayBack: null},
  Order: {as: '顾客', wayBack: null},
  QrScanner: {as: '顾客'},
  SpecialGoodsList: {as: '顾客'},

  // viewers
  ImageViewer: {as: '顾客', params: {images: [{url: '/pictures/store/1.jpg'}]}},
  MapPointViewer: {as: '顾客', params: {latitude: 26.96, longitude: 112.67, title: '向阳村服务站', address: '向阳村12号'}},
}
