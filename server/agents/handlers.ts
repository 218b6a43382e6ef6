import {agent as api, type Worker} from '@/api/agent'
import {type Handler, signedInAs} from '../service'
import {type AgentWorker, agentWorkers, isEmployed} from './records'

const showWorker = ({userId, username, cellphone}: AgentWorker): Worker => ({
  userId,
  username,
  cellphone,
})

export const agentHandlers: Handler[] = [
  signedInAs('agent', api.getAgentWorkerList, (_, {agent}, world) =>
    agentWorkers(world)
      .filter(worker => worker.agent === agent && isEmployed(world, worker))
      .map(showWorker),
  ),
]
