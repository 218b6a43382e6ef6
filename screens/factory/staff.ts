import type {StaffMember} from '@/api/factoryStaff'
import {color} from '@/components/theme'

export const isEmployed = ({status}: StaffMember) => status === 'Y'

export const employment = (member: StaffMember) =>
  isEmployed(member) ? {text: '在职', tint: color.ok} : {text: '离职', tint: color.price}
