import type {Texts} from '@/core/codes'
import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, StoredImage} from './common'
import {post} from './operation'

export const StaffRole = {
  owner: 1,
  manager: 2,
  accountant: 3,
  cashier: 4,
  storekeeper: 5,
  dispatcher: 6,
  salesman: 7,
} as const

export const userRoleMap: Texts<typeof StaffRole> = {
  1: '老板',
  2: '经理',
  3: '会计',
  4: '出纳',
  5: '仓库管理员',
  6: '物流管理员',
  7: '业务员',
}

/** Managers and salesmen belong to one of the supplier's offices. */
export const hasBranch = (roleId: number | undefined) =>
  roleId === StaffRole.manager || roleId === StaffRole.salesman

/** Somebody who works for a supplier. The three parts of the portrait may be missing. */
export interface StaffMember extends Partial<StoredImage> {
  id: Id
  username: string
  /** "男" or "女". */
  sex: string
  idNumber: string
  workDate: string
  cellphone: string
  userLevel: number
  roleId?: number
  /** The office, and its name. */
  branchId: Id
  factoryName: string
  jobPost: string
  jobPostNumber: string
  email: string
  workerNo: string
  description: string
  deptNo: string
  /** "Y" while he works there; nobody has one before he is hired. */
  status?: string
  createTime?: string
  updateTime?: string
}

export interface Branch {
  id: Id
  factoryName: string
}

export const factoryStaff = {
  getPage: post<PageAsk, PageOf<StaffMember>>('/factory/worker/getFactoryUserPage', {list: []}),
  add: post<StaffMember>('/factory/worker/add'),
  update: post<StaffMember>('/factory/worker/update'),
  leave: post<{workerId: Id}>('/factory/worker/leave'),
  getBranchList: post<void, Branch[]>('/factory/agentSupplier/getBranchList', []),
}
