import type {PageAsk, PageOf} from '@/core/reply'
import type {Id} from './common'
import {post} from './operation'

/** A function that the server offers a role. */
export interface WorkbenchFunctionIcon {
  id: Id
  name: string
  imgSrc: string
  /** "#" where the app knows by the name what to open, else the address of a partner's web page. */
  value: string
}

export interface Workbench {
  functions: WorkbenchFunctionIcon[]
  /** All that the role has earned. */
  totalAmount: number
}

/** What somebody has earned by one order. */
export interface Income {
  realName: string
  amount: number
  creatTime: string
  address: string
}

interface IncomeAsk {
  dateFrom: string
  dateTo: string
  userType: number
}

/** `userType` is a role number, 1 to 5. */
export const workbench = {
  refreshWorkbench: post<{userType: number}, Workbench>('/workbench/refreshWorkbench', {
    functions: [],
  }),
  applyCancellation: post<{userType: number}>('/workbench/applyCancellation'),
  myIncomeList: post<IncomeAsk & PageAsk, PageOf<Income>>('/workbench/myIncomeList', {list: []}),
  myIncomeSummary: post<IncomeAsk, {orderTotalCount: number; orderTotalAmount: number}>(
    '/workbench/myIncomeSummary',
  ),
}
