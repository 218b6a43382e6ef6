import {useState} from 'react'
import type {Id} from '@/api/common'
import {factoryAgentOrder, type PurchaseOrder, type PurchaseOrderItem} from '@/api/purchaseOrders'
import {QuantityDialog} from '@/components/QuantityDialog'
import {useAction} from '@/components/useAction'
import type {LoadedRecord} from '@/components/useRecord'
import {withFields} from '@/core/rows'

interface Edited {
  what: 'count' | 'price'
  item: PurchaseOrderItem
}

/** How much of each line the supplier sends, and at which price. */
export function useSending(record: LoadedRecord<PurchaseOrder>) {
  const [edited, setEdited] = useState<Edited>()
  const put = (id: Id, fields: Partial<PurchaseOrderItem>) =>
    record.change(order => ({...order, items: withFields(order.items, id, fields)}))
  const save = useAction(
    async ({what, item: {id}}: Edited, value: number) => {
      if (what === 'count') {
        await factoryAgentOrder.updateSendCount({orderItemId: id, sendCount: value})
        put(id, {sendCount: value})
      } else {
        await factoryAgentOrder.updateSendPrice({orderItemId: id, sendPrice: value})
        put(id, {sendPrice: value})
      }
    },
    {on: record},
  )
  return {edited, edit: setEdited, save}
}

/** Asks for the quantity or the price. Belongs right under `Screen`. */
export function SendingDialogs({sending}: {sending: ReturnType<typeof useSending>}) {
  const {edited, edit, save} = sending
  if (!edited) return null
  const {what, item} = edited
  const question =
    what === 'count'
      ? {
          title: '编辑实际发货数量',
          start: item.sendCount ?? item.count,
          min: 0.1,
          max: 999,
          unit: item.factoryProductUnitName,
        }
      : {
          title: '编辑实际发货价格',
          label: '价格：',
          start: item.sendPrice ?? item.price,
          min: 0.01,
          max: 999_999,
          refusal: '请输入0.01到999999之间的价格',
        }
  return (
    <QuantityDialog
      visible
      {...question}
      onClose={() => edit(undefined)}
      onDone={value => save(edited, value)}
    />
  )
}
