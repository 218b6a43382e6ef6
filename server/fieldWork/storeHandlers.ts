/*
 * Answers an agent's requests about stores: searching and registering them, keeping them as
 * customers, and asking for or deciding a change of grade. Each handler reads the request, finds
 * the records it names and leaves the rules to the functions of the records module. Looking at
 * stores is open to all agents, while customers and applications are limited to those of the
 * worker's own agent. Handing a store to a salesman and deciding on a grade also require a
 * manager.
 */
import {
  CheckStatus,
  merchantManage,
  OperateType,
  type StoreRegistration,
  userMerchant,
  userMerchantLog,
} from '@/api/merchantManage'
import {MerchantRank} from '@/core/codes'
import {isPhone} from '@/core/texts'
import {openAccount} from '../accounts/records'
import {type AgentWorker, appoint, checkManager} from '../agents/records'
import {find, need, pageOf, pointOf, refuse, siteOf, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {addStore, type Store, stores} from '../stores/records'
import {takeOut, type World} from '../world'
import {
  addCustomer,
  applyForGrade,
  checkOwnStore,
  customerRecord,
  decideGrade,
  gradeApplications,
  isGold,
  showCustomer,
  showGradeApplication,
  showNearby,
  storeCustomers,
} from './records'
import {around, visitsTo} from './visits'

const storeIn = (world: World, ask: Wire<{merchantId: string | number}>): Store =>
  find(stores(world), need(ask, 'merchantId'), '门店')

function search(
  world: World,
  worker: AgentWorker,
  ask: Wire<Parameters<typeof merchantManage.getMerchantByLntLat>[0]>,
) {
  // The rank arrives as text and is compared as text. Without one all ranks match, and a blank
  // name matches every store once it is trimmed.
  const [name, rank] = [textOf(ask, 'merchantName').trim(), textOf(ask, 'merchantRank')]
  // The point serves twice: around picks the stores by it, and showNearby measures each distance
  // from it.
  const point = pointOf(ask)
  return around(stores(world), point)
    .filter(({merchantName, merchantRank}) => {
      return merchantName.includes(name) && (!rank || String(merchantRank) === rank)
    })
    .map(store => showNearby(world, worker, point, store))
}

/** A salesman vouches for the store, so it can trade at once; gold is for later. */
function register(world: World, {agent}: AgentWorker, form: Wire<StoreRegistration>) {
  // The number identifies the store: it must look like a phone number, may not belong to another
  // store, and becomes the login of the account opened below.
  const [merchantName, cellphone] = [need(form, 'merchantName'), need(form, 'cellphone')]
  if (!isPhone(cellphone)) throw refuse('手机号格式错误')
  if (stores(world).some(store => store.cellphone === cellphone)) {
    throw refuse('该手机号已注册门店')
  }
  const merchantImgUrl = need(form, 'merchantImg')
  // The values are dropped; need is called here only to insist that the fields are filled in.
  for (const field of ['businessImg', 'certificateCode', 'legalPersonName'] as const) {
    need(form, field)
  }
  // The store starts as bronze, since gold has to go through an application. It doesn't become the
  // agent's customer by this; that takes a separate request.
  addStore(world, {
    merchantName,
    merchantImgUrl,
    merchantRank: MerchantRank.bronze,
    address: need(form, 'address'),
    cellphone,
    account: openAccount(world, cellphone, {nickName: merchantName}),
    ...siteOf(form, '请选择店铺坐标'),
    // The map can't name every point.
    cityName: textOf(form, 'cityName') || agent.cityName,
    districtName: textOf(form, 'districtName') || agent.districtName,
  })
}

/** What a centre's own people have asked for. */
const applicationsOf = (world: World, {agent}: AgentWorker) =>
  gradeApplications(world).filter(({worker}) => worker.agent === agent)

const storeList: Handler[] = [
  signedInAs('agent', merchantManage.getMerchantByLntLatPage, (ask, worker, world) =>
    pageOf(search(world, worker, ask), ask),
  ),
  signedInAs('agent', merchantManage.getMerchantByLntLat, (ask, worker, world) =>
    search(world, worker, ask),
  ),
  signedInAs('agent', merchantManage.getMerchantDetail, (ask, worker, world) => {
    // Any store can be opened, but the applications listed with it are only those of the viewer's
    // own centre.
    const store = storeIn(world, ask)
    return {
      ...showNearby(world, worker, pointOf(ask), store),
      agentUserMerchantLogs: applicationsOf(world, worker)
        .filter(each => each.store === store)
        .map(showGradeApplication),
      vistItems: visitsTo(world, worker, store),
    }
  }),
  signedInAs('agent', merchantManage.apply, (ask, worker, world) => register(world, worker, ask)),
]

/**
 * Finds the store first and then the agent's record of it. Distributing and removing both go
 * through here, so neither can reach another agent's customer.
 */
function ownCustomer(world: World, worker: AgentWorker, ask: Wire<{merchantId: string | number}>) {
  const customer = customerRecord(world, worker, storeIn(world, ask))
  if (!customer) throw refuse('门店客户不存在')
  return customer
}

const customerHandlers: Handler[] = [
  signedInAs('agent', userMerchant.add, (ask, worker, world) => {
    const store = storeIn(world, ask)
    // addCustomer doesn't look for duplicates, so this check keeps an agent from having a store
    // twice.
    if (customerRecord(world, worker, store)) throw refuse('该门店已是您的客户')
    addCustomer(world, worker, store)
  }),
  signedInAs('agent', userMerchant.distribute, (ask, worker, world) => {
    checkManager(worker)
    // The left side is evaluated first, so a store that isn't a customer is reported before the
    // userId is looked at.
    ownCustomer(world, worker, ask).worker = appoint(world, worker, need(ask, 'userId'))
  }),
  signedInAs('agent', userMerchant.getAgentUserMerchantPage, (ask, {agent}, world) => {
    const [store, salesman] = [textOf(ask, 'merchantName'), textOf(ask, 'agentUserName')]
    // Rows are built before the search because the salesman's name exists only in them. A store
    // without a salesman has an empty name: it shows when no salesman is asked for and drops out
    // when one is.
    const found = storeCustomers(world)
      .filter(customer => customer.agent === agent)
      .map(showCustomer)
      .filter(row => row.merchantName.includes(store) && row.agentUserName.includes(salesman))
    return pageOf(found, ask)
  }),
  signedInAs('agent', userMerchant.del, (ask, worker, world) =>
    takeOut(storeCustomers(world), [ownCustomer(world, worker, ask)]),
  ),
]

/**
 * Searches only the centre's own applications, so the id of another centre's is treated like one
 * that doesn't exist.
 */
const applicationIn = (world: World, worker: AgentWorker, ask: Wire<{logId: string | number}>) =>
  find(applicationsOf(world, worker), need(ask, 'logId'), '申请')

/**
 * Builds the handlers for both directions. The direction is fixed by the operation and not read
 * from the request.
 */
const apply = (operation: typeof userMerchantLog.add, operateType: number) =>
  signedInAs('agent', operation, (ask, worker, world) => {
    const remark = textOf(ask, 'remark')
    applyForGrade(world, worker, storeIn(world, ask), {operateType, remark})
  })

/** So many metres around a store the gold ones count when its grade is decided. */
const neighbourhood = 10_000

const gradeHandlers: Handler[] = [
  apply(userMerchantLog.add, OperateType.up),
  apply(userMerchantLog.cancel, OperateType.down),
  signedInAs('agent', userMerchantLog.getAgentUserMerchantLogPage, (ask, worker, world) => {
    const name = textOf(ask, 'merchantName')
    // The name is on the store itself, so filtering needs no finished rows.
    const found = applicationsOf(world, worker).filter(({store}) =>
      store.merchantName.includes(name),
    )
    // Only the rows of the asked page are converted.
    const {pages, list} = pageOf(found, ask)
    return {pages, list: list.map(showGradeApplication)}
  }),
  signedInAs('agent', userMerchantLog.getAgentUserMerchantLog, (ask, worker, world) => {
    const application = applicationIn(world, worker, ask)
    // The store under decision is the centre here: distances run from it, not from the viewer.
    const {store} = application
    const {latitude, longitude} = store
    // Lists the other gold stores nearby, to help judge the application. The distance is already
    // rounded when it is compared, so one at 10,000.4 metres still counts.
    return {
      ...showGradeApplication(application),
      latitude,
      longitude,
      merchants: around(stores(world), store)
        .filter(each => isGold(each) && each !== store)
        .map(each => showNearby(world, worker, store, each))
        .filter(({distance}) => distance <= neighbourhood),
    }
  }),
  signedInAs('agent', userMerchantLog.approve, (ask, worker, world) => {
    // Tells a salesman no before the application is even looked up.
    checkManager(worker)
    const application = applicationIn(world, worker, ask)
    // The store may have come under another centre since the application was made, so this is
    // checked again before its rank changes.
    checkOwnStore(world, worker, application.store)
    decideGrade(application, CheckStatus.approved)
  }),
  signedInAs('agent', userMerchantLog.reject, (ask, worker, world) => {
    // A rejection leaves the store as it is, and so only the role is checked, not who is in charge
    // of the store.
    checkManager(worker)
    // The manager's reason is kept with the application and shown in its row; an approval leaves
    // it null.
    decideGrade(
      applicationIn(world, worker, ask),
      CheckStatus.rejected,
      textOf(ask, 'rejectReason'),
    )
  }),
]

export const fieldStoreHandlers = [...storeList, ...customerHandlers, ...gradeHandlers]
