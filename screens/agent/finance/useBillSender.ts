import {fee, type FeeBillForm} from '@/api/fee'
import {useCreation} from '@/components/useCreation'
import {feeAmount} from './feeAmount'

export interface Sending {
  bill: FeeBillForm
  /** A bill is stored, or submitted for audit as well. */
  way: 'save' | 'submit'
}

const send = ({bill, way}: Sending) => fee[way](bill)

/**
 * Sends a bill and gives the version that has arrived: of a new one that may be an earlier version,
 * whose answer was lost. It gets the form as it stands.
 */
export function useBillSender({id, empId, billDate, billType}: FeeBillForm) {
  const create = useCreation(send, {
    async list() {
      const day = {dateFrom: billDate, dateTo: billDate}
      const ask = {empId, ...day, billType, page: 1, pageSize: 100}
      return (await fee.getListByPage(ask)).list
    },
    isMadeOf: ({amount, remark}, {bill}) =>
      feeAmount(amount) === feeAmount(bill.amount) && remark === bill.remark,
    about: !id,
  })
  return async (sending: Sending) => {
    if (!id) return create(sending)
    await send(sending)
    return {id, form: sending}
  }
}
