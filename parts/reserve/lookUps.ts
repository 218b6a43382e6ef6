import type {reserveOrders} from '@/api/reserveOrders'
import {toast} from '@/core/dialogs'

/** The requests of the user's role. */
export type LookUps = Pick<typeof reserveOrders.cook, 'checkCustUsername' | 'checkCookByCellphone'>

/** What changes in an order with a new host: the address belonged to the former one. */
export async function lookUpHost({checkCustUsername}: LookUps, cellphone: string) {
  const {id} = await checkCustUsername({cellphone})
  return {userId: id, cellphone, addr: null, userAddr: null}
}

/**
 * The fields of an order that change with its chef's number. The number stays even if it belongs to
 * no chef, so that its owner can apply.
 */
export async function lookUpCook(requests: LookUps, cellphone: string) {
  const {id} = await requests.checkCustUsername({cellphone})
  const {cookInfo, cookerApply} = await requests.checkCookByCellphone({userId: id})
  const isCook = Boolean(cookInfo ?? cookerApply)
  if (!isCook) toast.fail('未查询到厨师信息，请点击申请')
  return {cookerCellphone: cellphone, cookerId: isCook ? id : null, cookInfo, cookerApply}
}
