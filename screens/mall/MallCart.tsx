import type {ComponentProps} from 'react'
import type {Id} from '@/api/common'
import {Stepper} from '@/components/Stepper'
import {alert} from '@/core/dialogs'
import {useEvent} from '@/core/events'
import {CartPage} from '@/parts/shop/CartPage'
import {CartRow} from '@/parts/shop/CartRow'
import {type CartLine, useTickedCart} from '@/parts/shop/useTickedCart'

interface MallCartProps<Line> {
  load: () => Promise<Line[]>
  setCount: (id: Id, count: number) => Promise<void>
  remove: (ids: Id[]) => Promise<void>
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
  const cart = useTickedCart({load, setCount})
  // A screen on top of it may order its lines.
  useEvent('MallCartChangeEvent', () => void cart.loadAnew())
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
