import type {StaffMember} from '@/api/factoryStaff'

export const isEmployed = ({status}: StaffMember) => status === 'Y'

export const employment = (member: StaffMember) => (isEmployed(member) ? '在职' : '离职')
