import type {FeastReserveOrderItem} from '@/api/reserveOrders'
import type {LoadedRecord} from '@/components/useRecord'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import type {Draft, EditorRole} from './editorRole'

/** Changes the goods of an order by the requests of a role. */
export function useItemEditor(
  {requests, hasRemarkPage, namesLocks}: EditorRole,
  record: LoadedRecord<Draft>,
  /** Opens the page for longer texts. */
  write: (title: string, text: string, save: (text: string) => unknown) => void,
) {
  return useLineEditor<FeastReserveOrderItem>({
    on: record,
    change: edit => record.change(order => ({...order, items: edit(order.items)})),
    setCount: (itemId, count) => requests.modifyProduct({itemId, count}),
    setRemark: (itemId, remark) => requests.modifyProductRemark({itemId, remark}),
    remove: itemId => requests.delProduct({itemId}),
    setCheckStatus: (itemId, checkStatus) => requests.modifyProductStatus({itemId, checkStatus}),
    askRemark: hasRemarkPage ? (text, save) => write('编辑产品备注', text, save) : undefined,
    namesLocks,
  })
}
