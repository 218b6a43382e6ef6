import type {Page, PageAsk} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

/** Somebody from whom an agent buys. What it is follows from which of the two ids it has. */
export interface AgentSupplier {
  id: Id
  /** A supplier of the platform. */
  factoryId: Id | null
  /** One of the agent's own warehouses. */
  repositoryId: Id | null
  factoryName: string
  /** The person to talk to. */
  factoryLegalPerson: string
  factoryCellphone: string
  factoryAddress: string
}

export const agentSupplier = {
  getPage: post<PageAsk, Page<AgentSupplier>>('/agent/agentSupplier/getAgentSupplierPage'),
}
