import type {Worker} from '@/api/agent'
import type {UserLevel} from '@/api/auth'
import type {Id, PlaceAsk} from '@/api/common'
import type {AgentFeastBatch} from '@/api/feastBatch'
import {agentRights} from '@/core/rights'
import {type Account, accounts} from '../accounts/records'
import type {Point} from '../places/records'
import {find, refuse} from '../requests'
import {share, type World} from '../world'

/** On what terms an agent serves banquets. */
interface FeastTerms
  extends Pick<
    AgentFeastBatch,
    'id' | 'batchName' | 'serviceTel' | 'starterAmount' | 'depositRate' | 'batchDescription'
  > {
  /** False once the agent has given banquets up. */
  isValid: boolean
}

/** The service centre of a district: it sells there and answers for the orders. */
export interface Agent extends PlaceAsk, Point {
  id: Id
  agentName: string
  address: string
  serviceTel: string
  /** Who answers for it, and where suppliers reach him. */
  chargePerson: string
  cellphone: string
  batch: FeastTerms
}

/** Somebody who works for an agent. Orders name their salesman and distributor by `userId`. */
export interface AgentWorker extends Worker {
  account: Account
  agent: Agent
  userLevel: UserLevel
}

export const agents = share((): Agent[] => [])

export const agentWorkers = share((): AgentWorker[] => [])

export function checkManager(worker: AgentWorker) {
  if (!agentRights(worker).canManageOrders) throw refuse('您的级别不能执行此操作')
}

/** A worker of the same agent, by user id. */
export function colleagueOf(world: World, {agent}: AgentWorker, userId: Id): AgentWorker {
  const colleague = agentWorkers(world).find(
    worker => worker.agent === agent && String(worker.userId) === String(userId),
  )
  if (!colleague) throw refuse('业务员不存在')
  return colleague
}

/** Who has left is still named, but no account leads to him. */
export const isEmployed = (world: World, {account}: AgentWorker) =>
  accounts(world).includes(account)

/** A worker of the same agent who is to take something on. */
export function appoint(world: World, by: AgentWorker, userId: Id): AgentWorker {
  const colleague = colleagueOf(world, by, userId)
  if (!isEmployed(world, colleague)) throw refuse('该业务员已离职')
  return colleague
}

/** Who serves a district. */
export const agentAt = (world: World, {cityName, districtName}: PlaceAsk) =>
  agents(world).find(agent => agent.cityName === cityName && agent.districtName === districtName)

export const isServed = (world: World, place: PlaceAsk) =>
  agentAt(world, place)?.batch.isValid ?? false

/** The agent who answers for an address, or the first one where nobody does. */
export const agentFor = (world: World, place: PlaceAsk) => agentAt(world, place) ?? agents(world)[0]

/**
 * The centre through which a partner orders, for himself or for others. An order holds the goods
 * of one centre, which answers for it: this one, or that of the district where a family orders.
 */
export const centreOf = (world: World, partner: AgentWorker | PlaceAsk): Agent =>
  'agent' in partner ? partner.agent : agentFor(world, partner)

/** The centre that answers for an order. */
export const agentOf = (world: World, {agentId}: {agentId: Id}) =>
  find(agents(world), agentId, '代理商')

/** An agent as his orders name him. */
export const showAgent = ({id, agentName, address, serviceTel}: Agent) => ({
  agentId: id,
  agentName,
  agentAddr: address,
  agentCellphone: serviceTel,
})
