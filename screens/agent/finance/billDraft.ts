import {billStatus, type FeeBill, type FeeBillForm} from '@/api/fee'
import {photosIn} from '@/parts/photos/photosIn'
import type {Kind} from './kinds'

/** A bill under edit: what the server holds of it, with its photos as a list. */
export interface BillDraft
  extends Pick<FeeBill, 'id' | 'billNo' | 'status' | 'billDate' | 'remark' | 'amount' | 'items'>,
    Pick<FeeBill, 'empId' | 'empRealName'>,
    Partial<Pick<FeeBill, 'feeType' | 'agentUserId' | 'agentUserRealName'>> {
  photos: string[]
}

export const newBill: BillDraft = {
  id: '',
  billNo: '',
  status: billStatus.draft,
  billDate: '',
  remark: '',
  amount: 0,
  items: [],
  empId: '',
  empRealName: '',
  photos: [],
}

export const draftOf = (bill: FeeBill): BillDraft => ({...bill, photos: photosIn(bill.originalImg)})

export const formOf = (draft: BillDraft, {billType, feeType, isSettled}: Kind): FeeBillForm => ({
  id: draft.id,
  empId: draft.empId,
  agentUserId: isSettled ? (draft.agentUserId ?? undefined) : undefined,
  billDate: draft.billDate,
  remark: draft.remark,
  originalImg: JSON.stringify(draft.photos),
  amount: draft.amount,
  items: draft.items,
  billType,
  feeType,
})
