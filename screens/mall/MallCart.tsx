import {useNavigation} from '@react-navigation/native'
import type {ComponentProps} from 'react'
import type {Id} from '@/api/common'
import {Stepper} from '@/components/Stepper'
import {alert} from '@/core/dialogs'
import {emit, useEvent} from '@/core/events'
import type {Envelope} from '@/core/reply'
import {CartPage} from '@/parts/shop/CartPage'
import {CartRow} from '@/parts/shop/CartRow'
import {type CartLine, useTickedCart} from '@/parts/shop/useTickedCart'

interface MallCartProps<Line> {
  load: () => Promise<Line[]>
  setCount: (id: Id, count: number) => Promise<unknown>
  remove: (ids: Id[]) => Promise<Envelope>
  faceOf: (
    line: Line,
  ) => Pick<ComponentProps<typeof CartRow>, 'name' | 'imgUrl' | 'price' | 'unitName'>
  /** Of one unit, to add up. */
  priceOf: (line: Line) => number
  writeTotal: (total: number) => string
  onSettle: (ids: Id[]) => void
}

/** A cart whose goods are sold in whole units. */
export function MallCart<Line extends CartLine>(props: MallCartProps<Line>) {
  const {load, setCount, remove, faceOf, priceOf, writeTotal, onSettle} = props
  const navigation = useNavigation()
  const cart = useTickedCart({
    load,
    async setCount(id, count) {
      await setCount(id, count)
      // The user may have left and opened the cart again meanwhile: that one shows the former
      // quantity.
      if (!navigation.isFocused()) emit('MallCartChangeEvent')
    },
  })
  // The cart changes after it has loaded when goods are added on a slow line, or when a screen on
  // top of it orders its lines.
  useEvent('MallCartChangeEvent', () => void cart.reload())
  return (
    <CartPage
      title="购物车"
      cart={cart}
      total={writeTotal(cart.total(priceOf))}
      onSettle={onSettle}
      remove={remove}
      row={line => (
        <CartRow
          key={line.id}
          {...faceOf(line)}
          isTicked={line.checked}
          onTick={() => cart.tick(line.id)}
          control={
            <Stepper
              value={line.count}
              min={1}
              max={Infinity}
              isWhole
              onTooFew={() => void alert('商品购买数量不能小于:1', '')}
              onChange={quantity => {
                if (quantity !== undefined) cart.setCount(line, quantity)
              }}
            />
          }
        />
      )}
    />
  )
}
