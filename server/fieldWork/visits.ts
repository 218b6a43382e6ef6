import {type Visited, type VisitPhoto, VisitState} from '@/api/visits'
import {dayText, timeText} from '@/core/dates'
import {distance} from '@/core/geo'
import type {AgentWorker} from '../agents/records'
import {type Cook, cooks} from '../cooks/records'
import type {Point} from '../places/records'
import {find, refuse} from '../requests'
import {type Store, stores} from '../stores/records'
import {newId, share, type World} from '../world'

export type Customer = Store | Cook

/** What the visitor writes down in the end. */
export interface Report extends Point {
  /** Where the phone stood. */
  adress: string
  vistInfo: string
  imgs: VisitPhoto[]
}

interface Visit {
  id: string
  worker: AgentWorker
  customer: Customer
  beginTime: string
  endTime: string | null
  /** Missing as long as the visit lasts. */
  report?: Report
}

/** The newest first. */
export const visits = share((): Visit[] => [])

/** How far the agent's people go, in metres. */
const reach = 30_000

/** Those around a point, the nearest first. */
export const around = <Each extends Point>(all: Each[], point: Point): Each[] =>
  all
    .map(each => ({each, metres: distance(point, each)}))
    .filter(({metres}) => metres <= reach)
    .sort((a, b) => a.metres - b.metres)
    .map(({each}) => each)

/** The id is a store's or a cook's; a cook also goes by that of the account. */
export const customerOf = (world: World, id: string): Customer =>
  cooks(world).find(({account}) => account.id === id) ??
  find([...stores(world), ...cooks(world)], id, '客户')

/** Somebody's visit to a customer today: there is one a day. */
export const visitOf = (world: World, worker: AgentWorker, customer: Customer, day = new Date()) =>
  visits(world).find(
    visit =>
      visit.worker === worker &&
      visit.customer === customer &&
      visit.beginTime.startsWith(dayText(day)),
  )

export function begin(world: World, worker: AgentWorker, customer: Customer, now = new Date()) {
  if (visitOf(world, worker, customer, now)) throw refuse('该客户今天已拜访')
  const visit: Visit = {id: newId(), worker, customer, beginTime: timeText(now), endTime: null}
  visits(world).unshift(visit)
  return visit
}

/** Records a visit, also one that nobody has begun. */
export function finish(
  world: World,
  worker: AgentWorker,
  customer: Customer,
  report: Report,
  now = new Date(),
) {
  const begun = visitOf(world, worker, customer, now)
  const visit = begun && !begun.endTime ? begun : begin(world, worker, customer, now)
  Object.assign(visit, {endTime: timeText(now), report})
}

export const showVisit = ({id, worker, beginTime, endTime, report}: Visit) => ({
  id,
  agentUserName: worker.username,
  beginTime,
  endTime,
  vistInfo: report?.vistInfo ?? null,
})

/** The visits of all the agent's people. */
export const visitsTo = (world: World, {agent}: AgentWorker, customer: Customer) =>
  visits(world)
    .filter(visit => visit.customer === customer && visit.worker.agent === agent)
    .map(showVisit)

export function visitStateOf(world: World, worker: AgentWorker, customer: Customer): Visited {
  const visit = visitOf(world, worker, customer)
  return {isVist: visit ? VisitState.visited : VisitState.open, vistItemId: visit?.id ?? ''}
}
