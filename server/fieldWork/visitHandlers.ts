import type {Id} from '@/api/common'
import {cookManage, type NearbyCook} from '@/api/cookManage'
import {CustomerType, type NearbyCustomer, type VisitPhoto, visits as api} from '@/api/visits'
import {distance} from '@/core/geo'
import type {AgentWorker} from '../agents/records'
import {proposeCook} from '../cooks/applications'
import {type Cook, cooks} from '../cooks/records'
import {pick} from '../pick'
import type {Point} from '../places/records'
import {find, listOf, need, numberOf, pageOf, pointOf, siteOf, textOf, type Wire} from '../requests'
import {type Handler, signedInAs} from '../service'
import {stores} from '../stores/records'
import type {World} from '../world'
import {careOf} from './records'
import {
  around,
  begin,
  type Customer,
  customerOf,
  finish,
  showVisit,
  visitOf,
  visitStateOf,
  visitsTo,
} from './visits'

function showCook(world: World, viewer: AgentWorker, from: Point, cook: Cook): NearbyCook {
  return {
    ...pick(cook, 'id', 'realName', 'profileImgUrl', 'cellphone'),
    ...pick(cook, 'cityName', 'districtName', 'latitude', 'longitude'),
    userId: cook.account.id,
    poi: '',
    address: cook.address.replace(cook.districtName, ''),
    distance: Math.round(distance(from, cook)),
    ...visitStateOf(world, viewer, cook),
  }
}

const cooksAround = (world: World, worker: AgentWorker, point: Point, name: string) =>
  around(cooks(world), point)
    .filter(({realName}) => realName.includes(name))
    .map(cook => showCook(world, worker, point, cook))

const cookHandlers: Handler[] = [
  signedInAs('agent', cookManage.getCookByLntLatPage, (ask, worker, world) =>
    pageOf(cooksAround(world, worker, pointOf(ask), textOf(ask, 'realName')), ask),
  ),
  signedInAs('agent', cookManage.getCookByLntLat, (ask, worker, world) =>
    cooksAround(world, worker, pointOf(ask), textOf(ask, 'merchantName')),
  ),
  signedInAs('agent', cookManage.getCookDetail, (ask, worker, world) => {
    const cook = find(cooks(world), need(ask, 'infoId'), '厨师')
    return {
      ...showCook(world, worker, pointOf(ask), cook),
      vistItems: visitsTo(world, worker, cook),
    }
  }),
  signedInAs('agent', cookManage.addCookApply, (ask, _, world) => proposeCook(world, ask)),
]

function showVisited(world: World, viewer: AgentWorker, customer: Customer): NearbyCustomer {
  const shared = {
    ...pick(customer, 'id', 'cellphone', 'address', 'latitude', 'longitude'),
    ...visitStateOf(world, viewer, customer),
  }
  if (!('merchantName' in customer)) {
    const {realName, profileImgUrl} = customer
    return {...shared, userType: CustomerType.cook, name: realName, imgUrl: profileImgUrl}
  }
  const {merchantName, merchantImgUrl, merchantRank} = customer
  return {
    ...shared,
    userType: CustomerType.store,
    name: merchantName,
    imgUrl: merchantImgUrl,
    merchantRank,
    ...careOf(world, viewer, customer),
  }
}

const readPhoto = (image: Wire<VisitPhoto>): VisitPhoto => ({
  domain: textOf(image, 'domain'),
  path: textOf(image, 'path'),
  fileName: need(image, 'fileName'),
  imgType: numberOf(image, 'imgType'),
})

const whom = (world: World, ask: Wire<{agentUserMcId: Id}>) =>
  customerOf(world, need(ask, 'agentUserMcId'))

const visitHandlers: Handler[] = [
  signedInAs('agent', api.getAgentVistMerchantCookerList, (ask, worker, world) => {
    const name = textOf(ask, 'realName')
    return around<Customer>([...stores(world), ...cooks(world)], pointOf(ask))
      .map(customer => showVisited(world, worker, customer))
      .filter(customer => customer.name.includes(name))
  }),
  signedInAs('agent', api.getCurrentAgentVistDetail, (ask, worker, world) => {
    const visit = visitOf(world, worker, whom(world, ask))
    if (!visit?.report) return {isVist: false, vistItem: null}
    return {isVist: true, vistItem: {...showVisit(visit), imgs: visit.report.imgs}}
  }),
  signedInAs('agent', api.vist, (ask, worker, world) => ({
    vistItemId: begin(world, worker, whom(world, ask)).id,
  })),
  signedInAs('agent', api.vistV2, (ask, worker, world) =>
    finish(world, worker, whom(world, ask), {
      ...siteOf(ask),
      adress: textOf(ask, 'adress'),
      vistInfo: need(ask, 'vistInfo'),
      imgs: listOf(ask, 'imgs').map(readPhoto),
    }),
  ),
]

export const fieldVisitHandlers = [...cookHandlers, ...visitHandlers]
