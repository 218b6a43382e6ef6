import {addOnCart} from '@/api/addOnCart'
import {type OrderableProduct, assortment} from '@/api/assortment'
import type {Id} from '@/api/common'
import {reserveOrders} from '@/api/reserveOrders'
import {useLookUp} from '@/components/useLookUp'
import {choose} from '@/core/dialogs'
import {AssortmentPicker} from '@/parts/goods/AssortmentPicker'
import {addOns, type Basket, reserveOrder} from '@/parts/goods/baskets'
import {OrderableRow} from '@/parts/goods/OrderableRow'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

type Params = ScreenProps<'feastReserveOrderAddProduct'>['route']['params']

interface Kind {
  title: string
  /** Gifts come in any of their sales units. */
  isGift?: true
  basket: (orderId: Id) => Basket
  success?: string
}

/** What the goods are for: a reserve order, or a feast order that gets more of them. */
const kinds: Record<Params['type'], Kind> = {
  reserveOrder: {
    title: '代客开单',
    basket: orderId => reserveOrder(reserveOrders.agent, orderId),
  },
  reserveOrderBonus: {
    title: '宴席加单赠品',
    isGift: true,
    basket: orderId =>
      reserveOrder(reserveOrders.agent, orderId, reserveOrders.agent.addBonusItemForReserve),
  },
  addLog: {
    title: '宴席加单',
    basket: orderId => addOns(addOnCart.agent, orderId),
  },
  addLogBonus: {
    title: '宴席加单赠品',
    isGift: true,
    basket: orderId => addOns(addOnCart.agent, orderId, addOnCart.agent.addBonusItem),
    success: '添加赠品成功',
  },
}

/** Asks for the quantity of a product. */
type PickProduct = (product: OrderableProduct) => void

/** What an agent can add to an order. */
export default function FeastReserveOrderAddProduct({
  navigation,
  route,
}: ScreenProps<'feastReserveOrderAddProduct'>) {
  const {orderId, type, callback} = route.params
  const {basket, isGift, ...texts} = kinds[type]
  const showPicture = viewPicture(navigation)
  const pickGift = useLookUp(
    ({id}: OrderableProduct, _pick: PickProduct) =>
      assortment.agent.getFeastProductUnits({feastProductId: id}),
    async (units, product, pick) => {
      const names = units.map(({productUnitName}) => productUnitName)
      const name = names.length === 1 ? names[0] : await choose('选择赠品单位', names)
      const unit = units.find(({productUnitName}) => productUnitName === name)
      if (unit) pick({...product, feastProdUnitId: unit.id, unitName: unit.productUnitName})
    },
    {lost: '网络错误'},
  )
  return (
    <AssortmentPicker
      {...texts}
      goods={assortment.agent}
      row={(product, pick) => (
        <OrderableRow
          product={product}
          onPicture={showPicture}
          onAdd={() => (isGift ? pickGift(product, pick) : pick(product))}
        />
      )}
      dialog={{min: 1}}
      basket={basket(orderId)}
      onAdded={callback}
    />
  )
}
