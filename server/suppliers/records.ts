import {
  type AgentRepository,
  type AgentSupplier,
  type Parties,
  SupplierType,
  type Terms,
} from '@/api/suppliers'
import {timeText} from '@/core/dates'
import type {Agent, AgentWorker} from '../agents/records'
import type {Factory, FactoryWorker} from '../factories/records'
import {pick} from '../pick'
import {refuse} from '../requests'
import {newId, share, takeOut, type World} from '../world'
import {termsOf} from './terms'

type OfAgent = `agent${'Name' | 'Address' | 'Cellphone' | 'ChargePerson'}`
type OfFactory = Exclude<keyof Parties, OfAgent>

/** An agent's relation to somebody from whom he buys. */
export interface KeptSupplier extends Omit<AgentSupplier, OfAgent> {
  agent: Agent
  supplierType: number
  /** What the agent's products call it. */
  shortName: string
}

/** The newest of each agent first. */
export const suppliers = share((): KeptSupplier[] => [])

/** The warehouses of each agent. */
export const warehouses = share(() => new Map<Agent, AgentRepository[]>())

export const warehousesOf = (world: World, agent: Agent) => warehouses(world).get(agent) ?? []

export const suppliersOf = (world: World, agent: Agent) =>
  suppliers(world).filter(supplier => supplier.agent === agent)

/** The relations of a worker's house, be it an agent's or a supplier's. */
export const relationsOf = (world: World, worker: AgentWorker | FactoryWorker) =>
  'agent' in worker
    ? suppliersOf(world, worker.agent)
    : suppliers(world).filter(({factoryId}) => factoryId === worker.factory.id)

export const relationBetween = (world: World, agent: Agent, factory: Factory) =>
  suppliersOf(world, agent).find(({factoryId}) => factoryId === factory.id)

/** How either side is named where both stand. */
export const nameAgent = (agent: Agent): Pick<Parties, OfAgent> => ({
  agentName: agent.agentName,
  agentAddress: agent.address,
  agentCellphone: agent.cellphone,
  agentChargePerson: agent.chargePerson,
})

export const nameFactory = (factory: Factory): Pick<Parties, OfFactory> => ({
  factoryName: factory.factoryName,
  factoryAddress: factory.address,
  factoryCellphone: factory.cellphone,
  factoryTelephone: factory.telephone,
  factoryLegalPerson: factory.legalPerson,
})

export const showSupplier = (supplier: KeptSupplier): AgentSupplier => ({
  ...pick(supplier, 'id', 'factoryId', 'repositoryId', 'agentRepository'),
  ...pick(supplier, 'agentRemark', 'createTime'),
  ...pick(supplier, 'factoryName', 'factoryAddress', 'factoryLegalPerson'),
  ...pick(supplier, 'factoryCellphone', 'factoryTelephone'),
  ...nameAgent(supplier.agent),
  ...termsOf(supplier),
})

/** What every relation begins with. */
export const newSupplier = (agent: Agent, terms: Terms) => ({
  ...terms,
  id: newId(),
  agent,
  supplierType: SupplierType.ordinary,
  factoryId: null,
  repositoryId: null,
  agentRepository: null,
  factoryTelephone: '',
  agentRemark: '',
  createTime: timeText(new Date()),
})

export const relate = (agent: Agent, factory: Factory, terms: Terms): KeptSupplier => ({
  ...newSupplier(agent, terms),
  ...nameFactory(factory),
  factoryId: factory.id,
  supplierType: factory.supplierType,
  shortName: factory.shortName,
})

/** Those whom an agent has parted from: his products go on naming them. */
const formerSuppliers = share((): KeptSupplier[] => [])

/** Adds a relation where the newest ones stand, once. One that had ended goes on, on new terms. */
export function addSupplier(world: World, supplier: KeptSupplier) {
  const {agent, factoryName, factoryCellphone} = supplier
  const isSame = (other: KeptSupplier) =>
    other.agent === agent &&
    other.factoryName === factoryName &&
    other.factoryCellphone === factoryCellphone
  if (suppliers(world).some(isSame)) throw refuse('该供应商已存在')
  const former = formerSuppliers(world).find(isSame)
  if (former) {
    takeOut(formerSuppliers(world), [former])
    Object.assign(former, supplier, {id: former.id})
  }
  suppliers(world).unshift(former ?? supplier)
}

export function endRelation(world: World, supplier: KeptSupplier) {
  takeOut(suppliers(world), [supplier])
  formerSuppliers(world).push(supplier)
}
