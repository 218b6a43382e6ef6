import type {FactoryDealer} from '@/api/factoryUserAgent'
import type {Agent} from '../agents/records'
import type {Factory} from '../factories/records'
import {pick} from '../pick'
import {share, type World} from '../world'

export interface Dealer extends Pick<FactoryDealer, 'id' | 'subFactoryName' | 'createTime'> {
  agent: Agent
  factory: Factory
}

/** The newest first. */
export const dealers = share((): Dealer[] => [])

export const dealersOf = (world: World, factory: Factory) =>
  dealers(world).filter(dealer => dealer.factory === factory)

export function showDealer(dealer: Dealer): FactoryDealer {
  const {agent} = dealer
  return {
    ...pick(dealer, 'id', 'subFactoryName', 'createTime'),
    ...pick(agent, 'agentName', 'longitude', 'latitude'),
    agent: {
      ...pick(agent, 'address', 'chargePerson', 'cellphone'),
      telephone: agent.serviceTel,
    },
    businessImg: {url: `/pictures/licence/${encodeURI(agent.agentName)}.jpg`},
    doorImg: {url: `/pictures/store/${encodeURI(agent.agentName)}.jpg`},
    displayImgs: ['liquor', 'sweets', 'pork'].map(topic => ({
      url: `/pictures/goods/${topic}-${agent.id}.jpg`,
    })),
  }
}
