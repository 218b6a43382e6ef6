import {useRef} from 'react'
import {addOnCart} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import {type OrderableProduct, orderGoods} from '@/api/orderGoods'
import {reserveOrders} from '@/api/reserveOrders'
import {useAction} from '@/components/useAction'
import {choose, toast} from '@/core/dialogs'
import {accept, type Envelope, rowsOf} from '@/core/reply'
import {OrderableRow} from '@/parts/goods/OrderableRow'
import {type Goods, OrderGoodsPicker} from '@/parts/goods/OrderGoodsPicker'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

type Params = ScreenProps<'feastReserveOrderAddProduct'>['route']['params']

interface Kind {
  title: string
  /** Gifts come in any of their sales units. */
  isGift?: true
  add: (orderId: Id, goods: Goods) => Promise<Envelope>
  success?: string
}

/** What the goods are for: a reserve order, or a feast order that gets more of them. */
const kinds: Record<Params['type'], Kind> = {
  reserveOrder: {
    title: '代客开单',
    add: (orderId, goods) => reserveOrders.agent.addProduct({orderId, ...goods}),
  },
  reserveOrderBonus: {
    title: '宴席加单赠品',
    isGift: true,
    add: (orderId, goods) => reserveOrders.agent.addBonusItemForReserve({orderId, ...goods}),
  },
  addLog: {
    title: '宴席加单',
    add: (feastOrderId, goods) => addOnCart.agent.addItem({feastOrderId, ...goods}),
  },
  addLogBonus: {
    title: '宴席加单赠品',
    isGift: true,
    add: (feastOrderId, goods) => addOnCart.agent.addBonusItem({feastOrderId, ...goods}),
    success: '添加赠品成功',
  },
}

/** What an agent can add to an order. */
export default function FeastReserveOrderAddProduct({
  navigation,
  route,
}: ScreenProps<'feastReserveOrderAddProduct'>) {
  const {orderId, type, callback} = route.params
  const {add, isGift, ...texts} = kinds[type]
  const showPicture = viewPicture(navigation)
  /** Asks for the quantity of a gift, once its unit is chosen. */
  const askForCount = useRef((_product: OrderableProduct) => {})
  const pickGift = useAction(
    async (product: OrderableProduct) => {
      const reply = await orderGoods.agent.getFeastProductUnits({feastProductId: product.id})
      const units = rowsOf(accept(reply))
      const names = units.map(({productUnitName}) => productUnitName)
      const name = names.length === 1 ? names[0] : await choose('选择赠品单位', names)
      const unit = units.find(({productUnitName}) => productUnitName === name)
      if (!unit) return false
      askForCount.current({...product, feastProdUnitId: unit.id, unitName: unit.productUnitName})
    },
    {refused: () => toast.fail('网络错误'), lost: '网络错误'},
  )
  return (
    <OrderGoodsPicker
      {...texts}
      goods={orderGoods.agent}
      row={(product, pick) => (
        <OrderableRow
          product={product}
          onPicture={showPicture}
          onAdd={() => {
            if (!isGift) return pick(product)
            askForCount.current = pick
            void pickGift(product)
          }}
        />
      )}
      dialog={{min: 1}}
      add={goods => add(orderId, goods)}
      onAdded={callback}
    />
  )
}
