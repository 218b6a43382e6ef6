import type {PageAsk} from '@/core/reply'
import {post} from './operation'

interface IncomeAsk {
  dateFrom: string
  dateTo: string
  userType: number
}

/** `userType` is a role number, 1 to 5. */
export const workbench = {
  refreshWorkbench: post<{userType: number}>('/workbench/refreshWorkbench'),
  applyCancellation: post<{userType: number}>('/workbench/applyCancellation'),
  myIncomeList: post<IncomeAsk & PageAsk>('/workbench/myIncomeList'),
  myIncomeSummary: post<IncomeAsk>('/workbench/myIncomeSummary'),
}
