import type {FactoryDealer} from '@/api/factoryUserAgent'
import type {Agent} from '../agents/records'
import type {Factory} from '../factories/records'
import {share, type World} from '../world'

export interface Dealer extends Pick<FactoryDealer, 'id' | 'subFactoryName' | 'createTime'> {
  agent: Agent
  factory: Factory
}

/** The newest first. */
export const dealers = share((): Dealer[] => [])

export const dealersOf = (world: World, factory: Factory) =>
  dealers(world).filter(dealer => dealer.factory === factory)

export const showDealer = ({agent, factory, ...dealer}: Dealer): FactoryDealer => ({
  ...dealer,
  agentName: agent.agentName,
  longitude: agent.longitude,
  latitude: agent.latitude,
  agent: {
    address: agent.address,
    chargePerson: agent.chargePerson,
    cellphone: agent.cellphone,
    telephone: agent.serviceTel,
  },
  businessImg: {url: `/pictures/licence/${encodeURI(agent.agentName)}.jpg`},
  doorImg: {url: `/pictures/store/${encodeURI(agent.agentName)}.jpg`},
  displayImgs: ['liquor', 'sweets', 'pork'].map(topic => ({
    url: `/pictures/goods/${topic}-${agent.id}.jpg`,
  })),
})
