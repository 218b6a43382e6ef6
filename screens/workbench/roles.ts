import {UserType} from '@/core/codes'
import type {States} from '@/models/store'
import type {PartnerRole} from '@/parts/people/handOver'

type User = States['user']

export interface WorkbenchRole {
  userType: number
  /** The partner that the older native part then acts as. */
  partner?: PartnerRole
  /** The screen that the role's work begins on. */
  opening?: 'FactoryAgentFeastReserveProdStatistics' | 'MerchantFeastProductList'
}

interface SwitchableRole extends WorkbenchRole {
  name: string
  isHeldBy: (user: User) => boolean
}

/** Who holds several starts in the first. */
const roles: Record<Exclude<keyof typeof UserType, 'customer' | 'member'>, SwitchableRole> = {
  factory: {
    userType: UserType.factory,
    name: '供应端',
    isHeldBy: ({otherLoginRes}) => otherLoginRes.factoryUserStatus === 1,
    partner: 'factory',
    opening: 'FactoryAgentFeastReserveProdStatistics',
  },
  agent: {
    userType: UserType.agent,
    name: '配送中心',
    isHeldBy: ({otherLoginRes}) => otherLoginRes.agUserStatus === 1,
    partner: 'agent',
  },
  merchant: {
    userType: UserType.merchant,
    name: '服务站点',
    isHeldBy: ({otherLoginRes}) => otherLoginRes.mcUserStatus === 1,
    partner: 'merchant',
    opening: 'MerchantFeastProductList',
  },
  chef: {
    userType: UserType.chef,
    name: '厨师',
    isHeldBy: user => customerRoleOf(user).userType === UserType.chef,
  },
}

/** The roles that somebody can switch between. */
export const rolesOf = (user: User) => Object.values(roles).filter(({isHeldBy}) => isHeldBy(user))

/** The customer's own face: a customer, a member or a chef. */
const customerRoleOf = ({custUser}: User): WorkbenchRole => ({userType: (custUser.roleId ?? 1) - 1})

/** The role that somebody starts in. */
export const firstRoleOf = (user: User): WorkbenchRole => rolesOf(user)[0] ?? customerRoleOf(user)

export const isHeldBy = (user: User, role: number) =>
  [...rolesOf(user), customerRoleOf(user)].some(({userType}) => userType === role)
