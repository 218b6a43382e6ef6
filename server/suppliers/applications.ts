/*
 * Keeps what agents and factories ask of each other about their relation, and carries out what is
 * approved. `proposeTerms` checks that the question fits the present relation and stores it as
 * open; `decideOnTerms` lets the other side close it, which adds a relation or changes its terms;
 * `part` ends a relation and rejects what is still open between the two. Agents and factories are
 * compared by identity, so callers must pass the kept records, not copies.
 */
import {
  type AgentSupplierApply,
  ApplyType,
  type Parties,
  SupplierApplyStatus,
  type Terms,
} from '@/api/suppliers'
import {timeText} from '@/core/dates'
import type {Agent, AgentWorker} from '../agents/records'
import {factories, type Factory, type FactoryWorker} from '../factories/records'
import {pick} from '../pick'
import {find, refuse} from '../requests'
import {newId, share, type World} from '../world'
import {
  addSupplier,
  endRelation,
  type KeptSupplier,
  nameAgent,
  nameFactory,
  relate,
  relationBetween,
} from './records'
import {describeChange, termsOf} from './terms'

export interface SupplierApplication extends Omit<AgentSupplierApply, keyof Parties> {
  agent: Agent
  factory: Factory
}

/** The newest first. */
export const supplierApplications = share((): SupplierApplication[] => [])

export const supplierApplicationsOf = (world: World, worker: AgentWorker | FactoryWorker) =>
  supplierApplications(world).filter(({agent, factory}) =>
    'agent' in worker ? agent === worker.agent : factory === worker.factory,
  )

export const showSupplierApplication = (application: SupplierApplication): AgentSupplierApply => ({
  ...pick(application, 'id', 'type', 'status', 'modifyesc', 'createTime'),
  ...nameAgent(application.agent),
  ...nameFactory(application.factory),
  ...termsOf(application),
})

const bindings: number[] = [ApplyType.agentBinds, ApplyType.factoryBinds]
/**
 * A type missing from this list counts as asked by a factory, so a new type for agents has to be
 * added here.
 */
const askedByAgents: number[] = [ApplyType.agentBinds, ApplyType.agentChanges]

type Sides = Pick<SupplierApplication, 'agent' | 'factory'>

const openBetween = (world: World, sides: Sides) =>
  supplierApplications(world).filter(
    ({agent, factory, status}) =>
      agent === sides.agent && factory === sides.factory && status === SupplierApplyStatus.open,
  )

/** Whether either side can still ask the other one for a relation. */
export const areStrangers = (world: World, agent: Agent, factory: Factory) =>
  !relationBetween(world, agent, factory) && openBetween(world, {agent, factory}).length === 0

/** Asks the other side for a relation or for other terms; one question at a time. */
export function proposeTerms(
  world: World,
  sides: Sides,
  type: number,
  terms: Terms,
  now = new Date(),
): SupplierApplication {
  // Asking to bind needs two sides without a relation, asking for a change needs an existing one.
  const relation = relationBetween(world, sides.agent, sides.factory)
  if (bindings.includes(type)) {
    if (relation) throw refuse('双方已经建立合作关系')
  } else if (!relation) throw refuse('双方已经解除合作关系')
  if (openBetween(world, sides).length > 0) throw refuse('已有申请等待审核，请先处理')
  const application = {
    id: newId(),
    ...sides,
    ...terms,
    type,
    status: SupplierApplyStatus.open,
    modifyesc: relation ? describeChange(relation, terms) : '',
    createTime: timeText(now),
  }
  // Put in front, because the list is kept with the newest first.
  supplierApplications(world).unshift(application)
  return application
}

/** Ends a relation, and with it the question for other terms. */
export function part(world: World, relation: KeptSupplier) {
  endRelation(world, relation)
  // A relation that an agent wrote down himself, or tied to a warehouse, has a null `factoryId`;
  // no factory matches it, so there are no applications to close.
  const factory = factories(world).find(({id}) => id === relation.factoryId)
  if (!factory) return
  for (const application of openBetween(world, {agent: relation.agent, factory})) {
    application.status = SupplierApplyStatus.rejected
  }
}

/** Each side decides what the other one has asked for, once. */
export function decideOnTerms(
  world: World,
  worker: AgentWorker | FactoryWorker,
  applyId: string,
  status: number,
) {
  const application = find(supplierApplicationsOf(world, worker), applyId, '申请')
  const {agent, factory, type, createTime} = application
  // Both comparisons give true for an agent and false for a factory, so equal results mean that
  // the worker's own side asked: an agent deciding on agentBinds gives true on both sides and is
  // refused.
  if (askedByAgents.includes(type) === 'agent' in worker) throw refuse('只能审核对方提交的申请')
  if (application.status !== SupplierApplyStatus.open) throw refuse('该申请已审核')
  if (status === SupplierApplyStatus.approved) {
    const terms = termsOf(application)
    const relation = relationBetween(world, agent, factory)
    // The new relation carries the date of the application, not of its approval.
    if (bindings.includes(type)) addSupplier(world, {...relate(agent, factory, terms), createTime})
    else if (relation) Object.assign(relation, terms)
    else throw refuse('双方已经解除合作关系')
  }
  // Set last, so that a refusal while the relation is added or changed leaves the application
  // open.
  application.status = status
}
