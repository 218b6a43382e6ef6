import {type ReactNode, useState} from 'react'
import type {Id} from '@/api/common'
import {BarButton} from '@/components/BarButton'
import {Empty} from '@/components/Empty'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {CartFoot} from './CartFoot'
import type {CartLine, Ticked, TickedCart} from './useTickedCart'

interface CartPageProps<Line> {
  title: string
  /** From `useTickedCart`. */
  cart: TickedCart<Line>
  /** A `CartRow`. */
  row: (line: Ticked<Line>) => ReactNode
  /** What the ticked lines come to. */
  total: string
  onSettle: (ids: Id[]) => void
  remove: (ids: Id[]) => Promise<void>
  /** Stands over the lines. */
  head?: ReactNode
  /** Dialogs. */
  children?: ReactNode
}

/** A cart, of whose lines some are ordered or, after "编辑", deleted. */
export function CartPage<Line extends CartLine>(props: CartPageProps<Line>) {
  const {title, cart, row, total, onSettle, remove, head, children} = props
  const [isEditing, setEditing] = useState(false)
  const hasCome = cart.isEmpty || cart.lines.length > 0
  return (
    <Screen
      title={title}
      retry={cart.retry}
      rightView={
        <BarButton text={isEditing ? '完成' : '编辑'} onPress={() => setEditing(!isEditing)} />
      }
    >
      {head}
      <KeyboardScroll
        bar={
          hasCome && (
            <CartFoot
              cart={cart}
              isEditing={isEditing}
              total={total}
              onSettle={onSettle}
              remove={remove}
            />
          )
        }
      >
        {cart.isEmpty && <Empty text="暂无商品" />}
        {cart.lines.map(row)}
      </KeyboardScroll>
      {children}
    </Screen>
  )
}
