import type {addOnCart} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import type {PurchaseLine, purchaseLists} from '@/api/purchaseLists'
import type {reserveOrders} from '@/api/reserveOrders'
import {reserveTemplates} from '@/api/reserveTemplates'

interface Goods {
  count: number
  feastProductId: Id
  feastProductUnitId: Id
}

/** A line of goods, under the names that products have in a catalogue. */
export interface BasketLine {
  id: Id
  name: string
  specification: string
  unitName: string
  count: number
}

/** Whatever goods of a catalogue are added to. */
export interface Basket {
  add: (goods: Goods) => Promise<void>
  lines: () => Promise<BasketLine[]>
}

interface OrderLine extends Omit<BasketLine, 'name' | 'unitName'> {
  productName: string
  productUnitName: string
}

const ofOrder = ({productName, productUnitName, ...line}: OrderLine): BasketLine => ({
  ...line,
  name: productName,
  unitName: productUnitName,
})

interface ListRequests extends Pick<typeof purchaseLists.cook, 'addFeastCart'> {
  getFeastCartList: () => Promise<{cartList: (PurchaseLine | null)[]}>
}

export const purchaseList = (requests: ListRequests): Basket => ({
  add: requests.addFeastCart,
  lines: async () => (await requests.getFeastCartList()).cartList.filter(line => line !== null),
})

export const template = (templateId: Id): Basket => ({
  add: goods => reserveTemplates.addItem({templateId, ...goods}),
  lines: async () =>
    (await reserveTemplates.getDetail({templateId})).templateItems.map(item => ({
      ...item,
      name: item.feastProductName,
      unitName: item.feastProductUnitName,
    })),
})

type OrderRequests = Pick<typeof reserveOrders.cook, 'addProduct' | 'getDetail'>

export const reserveOrder = (
  requests: OrderRequests,
  orderId: Id,
  /** How gifts are added, where they are wanted. */
  add = requests.addProduct,
): Basket => ({
  add: goods => add({orderId, ...goods}),
  lines: async () => (await requests.getDetail({orderId})).items.map(ofOrder),
})

/** What is gathered to be added to a feast order. */
export const addOns = (
  requests: Pick<typeof addOnCart.cust, 'addItem' | 'getFeastOrderAddCartList'>,
  feastOrderId: Id,
  add = requests.addItem,
): Basket => ({
  add: goods => add({feastOrderId, ...goods}),
  lines: async () => (await requests.getFeastOrderAddCartList({feastOrderId})).map(ofOrder),
})
