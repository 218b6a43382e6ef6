import type {Id} from './common'
import {post} from './operation'

/** A worker of the agent, offered wherever somebody is put in charge. */
export interface Worker {
  userId: Id
  username: string
  cellphone: string
}

export const agent = {
  getAgentWorkerList: post<object, Worker[]>('/agent/agentWorker/getAgentWorkerList', []),
}
