import {useRef} from 'react'
import {fee, type FeeBillForm} from '@/api/fee'
import {type Held, useAction} from '@/components/useAction'
import {confirm} from '@/core/dialogs'
import {accept, Refusal} from '@/core/reply'
import {feeAmount} from './feeAmount'

export type Sending = 'save' | 'submit'

interface Outcomes {
  onStored: () => void
  /** The answer was lost: what shows the bill elsewhere may be out of date. */
  onUnsure: () => void
}

/**
 * Stores a bill, or submits it for audit as well. A new bill whose answer was lost may be stored
 * all the same: before it goes out again, the list is searched for it, and the user decides.
 */
export function useBillSender(sending: Held, {onStored, onUnsure}: Outcomes) {
  const isUnsure = useRef(false)
  const send = useAction(
    async (form: FeeBillForm, way: Sending) => {
      isUnsure.current = false
      try {
        accept(await fee[way](form))
      } catch (error) {
        isUnsure.current = !(error instanceof Refusal)
        throw error
      }
      onStored()
    },
    {on: {...sending, reload: async () => onUnsure()}},
  )
  const sendAgain = useAction(async (form: FeeBillForm, way: Sending) => {
    if (!(await hasTwin(form))) return send(form, way)
    const message = '列表中已有一张相同的单据，是否再存一张？'
    // The question is no part of the search, whose loading toast would lie over it.
    void confirm({title: '提示', message, verb: '再存一张', cancel: '不用了'}).then(isWanted =>
      isWanted ? send(form, way) : onStored(),
    )
  })
  return (form: FeeBillForm, way: Sending) =>
    void (isUnsure.current && !form.id ? sendAgain(form, way) : send(form, way))
}

/** Whether the list holds a bill of that day and person that says the same. */
async function hasTwin({empId, billDate, billType, amount, remark}: FeeBillForm) {
  const day = {dateFrom: billDate, dateTo: billDate}
  const ask = {empId, ...day, billType, page: 1, pageSize: 30}
  const {list} = accept(await fee.getListByPage(ask))
  return list.some(bill => feeAmount(bill.amount) === feeAmount(amount) && bill.remark === remark)
}
