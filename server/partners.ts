import type {PartnerLogins} from '@/api/auth'
import type {Account} from './accounts/records'
import {type AgentWorker, agentWorkers} from './agents/records'
import {type Cook, cooks} from './cooks/records'
import {type FactoryWorker, factoryWorkers} from './factories/records'
import {type Store, stores} from './stores/records'
import {newId, type World} from './world'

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
      factory: employee.factory,
      userLevel: employee.userLevel,
    },
    fatoryCookie: employee && newId(),
  }
}
