import type {PartnerLogins} from '@/api/auth'
import {type For, UserType} from '@/core/codes'
import type {Account} from './accounts/records'
import {type AgentWorker, agentWorkers} from './agents/records'
import {unassign} from './agents/unassign'
import {type Cook, cooks} from './cooks/records'
import {type FactoryWorker, factoryWorkers} from './factories/records'
import {refuse} from './requests'
import {type Store, stores} from './stores/records'
import {newId, takeOut, type World} from './world'

/** What somebody is in each role. Roles are called by the prefix of their requests. */
export interface Partners {
  cust: Account
  cook: Cook
  merchant: Store
  agent: AgentWorker
  factory: FactoryWorker
}

export type Role = keyof Partners

type Find<Partner> = (world: World, account: Account) => Partner | undefined

const among =
  <Partner extends {account: Account}>(partners: (world: World) => Partner[]): Find<Partner> =>
  (world, account) =>
    partners(world).find(partner => partner.account === account)

/** An account's record in a role, if it holds that role. Everybody is a customer. */
export const partnerIn: {[Each in Role]: Find<Partners[Each]>} = {
  cust: (_, account) => account,
  cook: among(cooks),
  merchant: among(stores),
  agent: among(agentWorkers),
  factory: among(factoryWorkers),
}

/** The partner roles as a login brings them. A cookie is a session at that partner's web server. */
export function loginsOf(world: World, account: Account): PartnerLogins {
  const store = partnerIn.merchant(world, account)
  const worker = partnerIn.agent(world, account)
  const employee = partnerIn.factory(world, account)
  return {
    mcUserStatus: store ? 1 : 0,
    mcUser: store && {
      merchantId: store.id,
      merchantName: store.merchantName,
      merchantRank: store.merchantRank,
      merchantImgUrl: store.merchantImgUrl,
      username: account.cellphone,
      address: store.address,
    },
    mcCookie: store && newId(),
    agUserStatus: worker ? 1 : 0,
    agUser: worker && {
      id: worker.userId,
      agentName: worker.agent.agentName,
      realName: worker.username,
      userLevel: worker.userLevel,
    },
    agCookie: worker && newId(),
    factoryUserStatus: employee ? 1 : 0,
    fatoryUser: employee && {
      realName: employee.realName,
      factory: {id: employee.factory.id, factoryName: employee.factory.factoryName},
      userLevel: employee.userLevel,
    },
    fatoryCookie: employee && newId(),
  }
}

/** How each role ends; the answer is whether somebody held it. */
const endings: For<
  Omit<typeof UserType, 'customer'>,
  (world: World, account: Account) => boolean
> = {
  [UserType.member]: (_, {roleId}) => roleId === 2,
  [UserType.chef]: (world, account) => close(cooks(world), partnerIn.cook(world, account)),
  [UserType.merchant]: (world, account) => close(stores(world), partnerIn.merchant(world, account)),
  [UserType.agent](world, account) {
    const worker = partnerIn.agent(world, account)
    if (worker) unassign(world, worker)
    return lockOut(worker)
  },
  [UserType.factory]: (world, account) => lockOut(partnerIn.factory(world, account)),
}

const asCustomer = {roleId: 1, cookerApplyStatus: 0}

/** Ends what somebody is in a role. */
export function leaveRole(world: World, account: Account, userType: number) {
  if (!endings[userType]?.(world, account)) throw refuse('您没有该角色')
  if (userType <= UserType.chef) Object.assign(account, asCustomer)
}

/** The same for whatever somebody is, or has applied to be as a chef. */
export function leaveAllRoles(world: World, account: Account) {
  for (const end of Object.values(endings)) end!(world, account)
  Object.assign(account, asCustomer)
}

function close<Partner>(partners: Partner[], partner: Partner | undefined): boolean {
  if (partner) takeOut(partners, [partner])
  return partner !== undefined
}

/** Orders go on naming a worker who has left, but no login leads to his record any more. */
function lockOut(worker: {account: Account} | undefined): boolean {
  if (worker) worker.account = {...worker.account}
  return worker !== undefined
}
