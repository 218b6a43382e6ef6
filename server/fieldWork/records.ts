/*
 * Keeps which stores an agent has as customers and the applications to raise or lower a store's
 * grade, with the rules for changing either. A request passes checkOwnStore before it adds a
 * customer or opens an application; decideGrade closes the application and, on approval, writes
 * the rank to the shared store object. The show functions read the store at the time of asking, so
 * even old rows carry its present name and rank.
 */
import {
  CheckStatus,
  type MerchantGradeApply,
  type NearbyMerchant,
  OperateType,
  type StoreCustomer,
} from '@/api/merchantManage'
import {MerchantRank} from '@/core/codes'
import {timeText} from '@/core/dates'
import {distance} from '@/core/geo'
import {type Agent, agentFor, type AgentWorker} from '../agents/records'
import {pick} from '../pick'
import type {Point} from '../places/records'
import {refuse} from '../requests'
import type {Store} from '../stores/records'
import {newId, share, type World} from '../world'
import {visitStateOf} from './visits'

/** A store that an agent has as a customer. */
export interface KeptCustomer {
  /**
   * Agent and store are references to the world's own objects and are compared by identity, so a
   * copy would never match.
   */
  agent: Agent
  store: Store
  /** The salesman who looks after it, once somebody does. */
  worker?: AgentWorker
  createTime: string
}

/** The newest first. */
export const storeCustomers = share((): KeptCustomer[] => [])

export interface GradeApplication
  extends Pick<
    MerchantGradeApply,
    'operateType' | 'checkStatus' | 'createTime' | 'remark' | 'rejectReason'
  > {
  id: string
  store: Store
  /**
   * Besides being shown by name, the worker decides through his agent which centre gets to see the
   * application.
   */
  worker: AgentWorker
}

/** The newest first. */
export const gradeApplications = share((): GradeApplication[] => [])

/**
 * Looks by the worker's agent, not the worker, so colleagues share their customers. Gives
 * undefined when the agent doesn't have the store.
 */
export const customerRecord = (world: World, {agent}: AgentWorker, store: Store) =>
  storeCustomers(world).find(each => each.agent === agent && each.store === store)

/** Whose store it is: the centre's that has it as a customer, or else that of its district. */
const centreInChargeOf = (world: World, store: Store): Agent =>
  storeCustomers(world).find(customer => customer.store === store)?.agent ?? agentFor(world, store)

/** Whoever changes what a store is asks this first. All may look at it and call on it. */
export function checkOwnStore(world: World, {agent}: AgentWorker, store: Store) {
  const centre = centreInChargeOf(world, store)
  // The message names the centre in charge, so the refused user learns whom to turn to.
  if (centre !== agent) throw refuse(`该门店由${centre.agentName}负责`)
}

export function addCustomer(world: World, worker: AgentWorker, store: Store, now = new Date()) {
  // Checks only who is in charge. Callers must make sure that the agent doesn't have the store
  // yet, or it would be listed twice.
  checkOwnStore(world, worker, store)
  // No worker is set, even when a salesman adds the store himself; distributing it is a separate
  // step.
  const customer: KeptCustomer = {agent: worker.agent, store, createTime: timeText(now)}
  // Put in front to keep the list newest first, as the pages show it in this order.
  storeCustomers(world).unshift(customer)
  return customer
}

/**
 * Relies on the ranks rising in number: any rank above gold counts as gold too.
 */
export const isGold = ({merchantRank}: Store) => merchantRank >= MerchantRank.gold

/** Asks for gold, or for its end: whichever the store does not have. */
export function applyForGrade(
  world: World,
  worker: AgentWorker,
  store: Store,
  {operateType, remark, now = new Date()}: {operateType: number; remark: string; now?: Date},
) {
  // Comes before the other checks, so a stranger to the store hears who is in charge and not how
  // its grade stands.
  checkOwnStore(world, worker, store)
  const isUp = operateType === OperateType.up
  // Equal values mean there is nothing to change: up for a gold store, or down for one that isn't
  // gold.
  if (isUp === isGold(store)) throw refuse(isUp ? '该门店已是金牌店' : '该门店不是金牌店')
  // One open application blocks the store for both directions and for all workers. Decided ones
  // don't count, so a rejected store may ask again.
  const isWaiting = gradeApplications(world).some(
    each => each.store === store && each.checkStatus === CheckStatus.inAudit,
  )
  if (isWaiting) throw refuse('该门店的申请正在审核中')
  const application: GradeApplication = {
    id: newId(),
    store,
    worker,
    operateType,
    checkStatus: CheckStatus.inAudit,
    createTime: timeText(now),
    remark,
    rejectReason: null,
  }
  gradeApplications(world).unshift(application)
  return application
}

export function decideGrade(
  application: GradeApplication,
  checkStatus: number,
  rejectReason: string | null = null,
) {
  // Only a waiting application can be decided, so a late second decision can't overturn the first
  // or touch the rank.
  if (application.checkStatus !== CheckStatus.inAudit) throw refuse('该申请已处理')
  Object.assign(application, {checkStatus, rejectReason})
  // Any outcome but approval ends here and leaves the store's rank alone.
  if (checkStatus !== CheckStatus.approved) return
  const {store, operateType} = application
  // Going down leads straight to bronze, whatever rank the store held before.
  store.merchantRank = operateType === OperateType.up ? MerchantRank.gold : MerchantRank.bronze
}

/** Whether the viewer's agent has the store as a customer, and who looks after it. */
export function careOf(world: World, viewer: AgentWorker, store: Store) {
  // Only the viewer's own agent counts: a store that another agent has shows 0 and an empty name
  // here.
  const customer = customerRecord(world, viewer, store)
  return {isMyUser: customer ? 1 : 0, agentWorkerName: customer?.worker?.username ?? ''}
}

export function showNearby(
  world: World,
  viewer: AgentWorker,
  from: Point,
  store: Store,
): NearbyMerchant {
  return {
    ...pick(store, 'id', 'merchantName', 'merchantImgUrl', 'merchantRank'),
    ...pick(store, 'cellphone', 'address', 'latitude', 'longitude'),
    distance: Math.round(distance(from, store)),
    ...careOf(world, viewer, store),
    ...visitStateOf(world, viewer, store),
  }
}

/**
 * Applications and customer rows prefix the phone and address fields with merchant, unlike
 * showNearby, so these two are mapped by hand.
 */
const factsOf = (store: Store) => ({
  ...pick(store, 'merchantName', 'merchantImgUrl', 'merchantRank'),
  merchantCellphone: store.cellphone,
  merchantAddress: store.address,
})

export const showCustomer = ({store, worker, createTime}: KeptCustomer): StoreCustomer => ({
  merchantId: store.id,
  ...factsOf(store),
  createTime,
  agentUserName: worker?.username ?? '',
})

export const showGradeApplication = (application: GradeApplication): MerchantGradeApply => ({
  ...pick(application, 'id', 'operateType', 'checkStatus', 'createTime', 'remark', 'rejectReason'),
  ...factsOf(application.store),
  agentUserName: application.worker.username,
})
