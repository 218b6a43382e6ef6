import type {Id} from './common'
import {post} from './operation'

/** What an agent takes from one supplier for a sub-order; each of its lines is signed for. */
export const feastTakeBill = {
  previewList: post<{logId: Id}>('/agent/feastTakeBill/getPreviewFeastTakeBillList'),
  /** `pickUpTime` as "YYYY-MM-DD HH:mm:ss". */
  submit: post<{feastTakeBillId: Id; pickUpTime: string}>('/agent/feastTakeBill/submitTakeBill'),
  /** The reply's data is the bare id of the new purchase order. */
  createAgentReserveOrder: post<{takeBillId: Id}, Id>(
    '/agent/feastTakeBill/createAgentReserveOrder',
  ),
  locking: post<{id: Id; signCount: number}>('/agent/feastTakeBill/locking'),
  unlock: post<{id: Id}>('/agent/feastTakeBill/unlock'),
  updateSignNum: post<{id: Id; signCount: number}>('/agent/feastTakeBill/updateSignNum'),
  sign: post<{takeBillId: Id}>('/agent/feastTakeBill/sign'),
}
