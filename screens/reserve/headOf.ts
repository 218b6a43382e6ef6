import type {FeastReserveOrder, ReserveOrderHead} from '@/api/reserveOrders'
import {photosIn} from '@/parts/photos/photosIn'

type Head = Partial<FeastReserveOrder> & Pick<FeastReserveOrder, 'id'>

/** A field that is missing here would not be saved. */
type Saved = {[Field in 'id' | keyof ReserveOrderHead]: Head[Field]}

/** What every role saves of an order; its goods are changed one by one. */
export const headOf = (order: Head): Saved => ({
  id: order.id,
  userId: order.userId,
  realName: order.realName,
  cellphone: order.cellphone,
  addr: order.addr,
  cookerId: order.cookerId,
  handlePerson: order.handlePerson,
  arrivalTime: order.arrivalTime,
  cookerCellphone: order.cookerCellphone,
  description: order.description,
  originalImg: JSON.stringify(photosIn(order.originalImg)),
  tentCount: order.tentCount,
  fridgeCount: order.fridgeCount,
})
