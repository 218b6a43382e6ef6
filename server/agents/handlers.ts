import {agent as api, type Worker} from '@/api/agent'
import {pick} from '../pick'
import {type Handler, signedInAs} from '../service'
import {type AgentWorker, agentWorkers, isEmployed} from './records'

const showWorker = (worker: AgentWorker): Worker => pick(worker, 'userId', 'username', 'cellphone')

export const agentHandlers: Handler[] = [
  signedInAs('agent', api.getAgentWorkerList, (_, {agent}, world) =>
    agentWorkers(world)
      .filter(worker => worker.agent === agent && isEmployed(world, worker))
      .map(showWorker),
  ),
]
