import type {AgentSupplier} from '@/api/agentSupplier'
import type {Agent} from '../agents/records'
import {share, type World} from '../world'

/** A supplier as one agent knows it. */
export interface KeptSupplier extends AgentSupplier {
  agent: Agent
  /** What the agent's products call it. */
  shortName: string
}

export const suppliers = share((): KeptSupplier[] => [])

export const suppliersOf = (world: World, agent: Agent) =>
  suppliers(world).filter(supplier => supplier.agent === agent)

export const showSupplier = ({agent: _, shortName: __, ...supplier}: KeptSupplier): AgentSupplier =>
  supplier
