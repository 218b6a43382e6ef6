import {useState} from 'react'
import type {Id} from '@/api/common'
import type {AgentFeastOrderLog} from '@/api/feastOrders'
import type {FeastTakeBill, FeastTakeBillItem} from '@/api/takeBills'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {TakeStatus} from '@/core/codes'
import {confirm} from '@/core/dialogs'
import {withFields} from '@/core/rows'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {useSigning} from './useSigning'

const arrived = ({id, productName, realCount, signCount, checkFlag}: FeastTakeBillItem) => ({
  id,
  name: productName,
  sent: realCount,
  signed: signCount,
  isLocked: checkFlag === 1,
})

/** The take bills of a sub-order: which one shows, and how its goods are received. */
export function useReceiving(
  subOrder: LoadedRecord<AgentFeastOrderLog>,
  /** Somebody has signed for the goods of a bill. */
  onSigned?: () => void,
) {
  const bills = subOrder.data?.feastTakeBills ?? []
  const [chosen, setChosen] = useState<Id>()

  const changeBills = (edit: (bills: FeastTakeBill[]) => FeastTakeBill[]) =>
    subOrder.change(now => ({...now, feastTakeBills: edit(now.feastTakeBills)}))

  const signing = useSigning({
    on: subOrder,
    lines: bills.flatMap(({items}) => items.map(arrived)),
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
      if (!(await confirm({title: '提示', message: '是否确认签收', verb: '签收'}))) return false
      await run(agentFeastOrder).sign({takeBillId})
      changeBills(bills => withFields(bills, takeBillId, {takeStatus: TakeStatus.taken}))
      onSigned?.()
    },
    {on: subOrder},
  )
  return {
    bills,
    bill: bills.find(({id}) => id === chosen) ?? bills[0],
    choose: (bill?: FeastTakeBill) => setChosen(bill?.id),
    signing,
    sign: ({id}: FeastTakeBill) => void sign(id),
  }
}

export type Receiving = ReturnType<typeof useReceiving>
