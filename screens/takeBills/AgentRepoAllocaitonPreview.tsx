import {useState} from 'react'
import type {Id} from '@/api/common'
import {takeBills} from '@/api/takeBills'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {alert, confirm} from '@/core/dialogs'
import {BillSupplier} from '@/parts/takeBills/TakeBills'
import type {ScreenProps} from '../routes'
import {Procurement} from './Procurement'
import {useProcurement} from './useProcurement'
import {viewersOf} from './viewersOf'

/** What the agent's own warehouse is to send for a take bill. */
export default function AgentRepoAllocaitonPreview({
  navigation,
  route,
}: ScreenProps<'agentRepoAllocaitonPreview'>) {
  const {takeBill, logId, callback} = route.params
  const {id, items} = takeBill
  /** By line, where another quantity than the bill's is to come. */
  const [counts, setCounts] = useState<Record<Id, number>>({})
  const create = useProcurement({logId, billId: id, send: takeBills.createAllocaiton})

  const submit = useAction(
    async () => {
      const lines = items.map(line => ({id: line.id, count: counts[line.id] ?? line.count}))
      const order = {id, items: lines}
      if (!(await confirm({title: '提示', message: '是否确认提交调拨单', verb: '提交'})))
        return false
      await create(order)
      callback?.()
      const message = '提交成功，请联系总仓库管理审核调拨单'
      void alert('提示', message, '确认').then(() => navigation.goBack())
    },
    {on: {loadAnew: callback}},
  )
  return (
    <Screen title="调拨预览单">
      <Procurement
        lines={items}
        quantityOf={line => counts[line.id]}
        quantityLabel="调拨数："
        onQuantity={(line, count) => setCounts(now => ({...now, [line]: count}))}
        submitText="提交调拨单"
        onSubmit={() => void submit()}
        onPicture={viewersOf(navigation).onPicture}
      >
        <BillSupplier
          name={takeBill.supplierName}
          person={takeBill.supplierRealName}
          number={takeBill.supplierCellphone}
          address={takeBill.supplierAddress}
        />
      </Procurement>
    </Screen>
  )
}
