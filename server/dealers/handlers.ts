import {factoryUserAgent as api} from '@/api/factoryUserAgent'
import {timeText} from '@/core/dates'
import {supplierRights} from '@/core/rights'
import {agents} from '../agents/records'
import type {FactoryWorker} from '../factories/records'
import {pick} from '../pick'
import {find, need, pageOf, refuse} from '../requests'
import {type Handler, signedInAs} from '../service'
import {newId, takeOut, type World} from '../world'
import {dealers, dealersOf, showDealer} from './records'

const candidatesFor = (world: World, {factory}: FactoryWorker) => {
  const taken = dealersOf(world, factory).map(({agent}) => agent)
  return agents(world).filter(agent => !taken.includes(agent))
}

export const dealerHandlers: Handler[] = [
  signedInAs('factory', api.myAgentPage, (ask, {factory}, world) =>
    pageOf(dealersOf(world, factory).map(showDealer), ask),
  ),
  signedInAs('factory', api.myAgentList, (_, {factory}, world) =>
    dealersOf(world, factory).map(showDealer),
  ),
  signedInAs('factory', api.detail, (ask, {factory}, world) =>
    showDealer(find(dealersOf(world, factory), need(ask, 'id'), '经销商')),
  ),
  signedInAs('factory', api.searchAgent, (_, worker, world) =>
    candidatesFor(world, worker).map(agent => pick(agent, 'id', 'agentName', 'address')),
  ),
  signedInAs('factory', api.add, (ask, worker, world) => {
    if (!supplierRights(worker).canAddDealers) throw refuse('没有权限')
    const {factory} = worker
    const agent = find(agents(world), need(ask, 'agentId'), '代理商')
    if (!candidatesFor(world, worker).includes(agent)) throw refuse('该客户已经是经销商')
    dealers(world).unshift({
      id: newId(),
      agent,
      factory,
      subFactoryName: factory.factoryName,
      createTime: timeText(new Date()),
    })
  }),
  signedInAs('factory', api.del, (ask, {factory}, world) =>
    takeOut(dealers(world), [find(dealersOf(world, factory), need(ask, 'id'), '经销商')]),
  ),
]
