import {fee, type FeeBillForm} from '@/api/fee'
import {useCreation} from '@/components/useCreation'
import {feeAmount} from './feeAmount'

/** A bill is stored, or submitted for audit as well. */
export type Sending = 'save' | 'submit'

const send = (form: FeeBillForm, way: Sending) => fee[way](form)

/**
 * Sends a bill, whose first copy may be stored though its answer was lost. It gets the form as it
 * stands.
 */
export function useBillSender({id, empId, billDate, billType}: FeeBillForm) {
  const create = useCreation(({form, way}: {form: FeeBillForm; way: Sending}) => send(form, way), {
    async list() {
      const day = {dateFrom: billDate, dateTo: billDate}
      const ask = {empId, ...day, billType, page: 1, pageSize: 100}
      return (await fee.getListByPage(ask)).list
    },
    isMadeOf: ({amount, remark}, {form}) =>
      feeAmount(amount) === feeAmount(form.amount) && remark === form.remark,
    about: !id && Boolean(empId && billDate),
    among: [empId, billDate],
  })
  return (form: FeeBillForm, way: Sending) => (form.id ? send(form, way) : create({form, way}))
}
