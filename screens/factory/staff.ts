import type {FactoryUser} from '@/api/auth'
import type {StaffMember} from '@/api/factoryStaff'
import {color} from '@/components/theme'

export const isEmployed = ({status}: StaffMember) => status === 'Y'

export const employment = (member: StaffMember) =>
  isEmployed(member) ? {text: '在职', tint: color.ok} : {text: '离职', tint: color.price}

/** Users of these levels look after their own branch only. */
export const isBranchHead = (user: FactoryUser | undefined) =>
  user?.userLevel.id === 2 || user?.userLevel.id === 3
