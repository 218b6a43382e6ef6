import type {Id} from './common'
import type {FeastBatch} from './feast'
import {post} from './operation'

/** The terms on which an agent serves banquets, with what stands behind them. */
export interface AgentFeastBatch extends FeastBatch {
  id: Id
  agentName: string
  batchName: string
  /** The smallest order that is delivered. */
  starterAmount: number
  /** The deposit in percent of an order. */
  depositRate: number
  /** How many products there are, and how many of them are on sale. */
  productCnt: number
  onsaleProductCnt: number
  feastLocations: {id: Id; provinceName: string; cityName: string; districtName: string}[]
}

/** The amounts travel as they were typed. */
export interface FeastBatchForm extends FeastBatch {
  batchId: Id
  starterAmount: number | string
  depositRate: number | string
}

export const feastBatch = {
  /** Null for an agent who serves no banquets. */
  getFeastBatch: post<object, AgentFeastBatch | null>(
    '/agent/feastBatch/getFeastBatch',
    {feastLocations: []},
    'orNone',
  ),
  update: post<FeastBatchForm>('/agent/feastBatch/update'),
  cancel: post<{batchId: Id}>('/agent/feastBatch/cancel'),
  del: post<{batchId: Id}>('/agent/feastBatch/del'),
}
