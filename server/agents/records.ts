import type {Worker} from '@/api/agent'
import type {Id, PlaceAsk} from '@/api/common'
import type {FeastBatch} from '@/api/feast'
import {samplePhones} from '../accounts/samples'
import {share, type World} from '../world'

/** The service centre of a district: it sells there and answers for the orders. */
export interface Agent extends PlaceAsk, FeastBatch {
  id: Id
  agentName: string
  address: string
}

export const agents = share((): Agent[] => [])

export const agentAt = (world: World, {cityName, districtName}: Partial<PlaceAsk>) =>
  agents(world).find(agent => agent.cityName === cityName && agent.districtName === districtName)

export const isServed = (world: World, place: Partial<PlaceAsk>) => Boolean(agentAt(world, place))

/** A district's agent as orders name him. */
export function agentOf(world: World, place: PlaceAsk) {
  const {agentName, address, serviceTel} = agentAt(world, place) ?? agents(world)[0]
  return {agentName, agentAddr: address, agentCellphone: serviceTel}
}

/** Who works for the sample agent; the first is the agent's own account. */
export const workers: Worker[] = [
  {userId: 401, username: '陈建国', cellphone: samplePhones.代理商},
  {userId: 402, username: '何志强', cellphone: '13807340402'},
  {userId: 403, username: '廖晓燕', cellphone: '13807340403'},
  {userId: 404, username: '唐海军', cellphone: '13807340404'},
]
