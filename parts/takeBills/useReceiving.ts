import {useState} from 'react'
import type {Id} from '@/api/common'
import type {AgentFeastOrderLog} from '@/api/feastOrders'
import type {FeastTakeBill, FeastTakeBillItem} from '@/api/takeBills'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {TakeStatus} from '@/core/codes'
import {confirm} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {useSigning} from './useSigning'

/** The take bills of a sub-order: which one shows, and how its goods are received. */
export function useReceiving(subOrder: LoadedRecord<AgentFeastOrderLog>) {
  const bills = subOrder.data?.feastTakeBills ?? []
  const [chosen, setChosen] = useState<Id>()

  const changeBills = (edit: (bills: FeastTakeBill[]) => FeastTakeBill[]) =>
    subOrder.change(now => ({...now, feastTakeBills: edit(now.feastTakeBills)}))

  const signing = useSigning({
    on: subOrder,
    setCount: (id, signCount) => run(agentFeastOrder).updateSignNum({id, signCount}),
    lock: (id, signCount) => run(agentFeastOrder).lockItem({id, signCount}),
    unlock: id => run(agentFeastOrder).unlockItem({id}),
    change(id, {signed, isLocked}) {
      const edit = (line: FeastTakeBillItem) => ({
        signCount: signed ?? line.signCount,
        checkFlag: Number(isLocked ?? line.checkFlag === 1),
      })
      changeBills(bills => bills.map(bill => ({...bill, items: withFields(bill.items, id, edit)})))
    },
  })
  const sign = useAction(
    async (takeBillId: Id) => {
      accept(await run(agentFeastOrder).sign({takeBillId}))
      changeBills(bills => withFields(bills, takeBillId, {takeStatus: TakeStatus.taken}))
    },
    {on: subOrder},
  )
  return {
    bills,
    bill: bills.find(({id}) => id === chosen) ?? bills[0],
    choose: (bill?: FeastTakeBill) => setChosen(bill?.id),
    signing,
    async askToSign({id}: FeastTakeBill) {
      if (await confirm({title: '提示', message: '是否确认签收', verb: '签收'})) await sign(id)
    },
  }
}

export type Receiving = ReturnType<typeof useReceiving>
