import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {CheckBox} from '@/components/CheckBox'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRemoval} from '@/components/useRemoval'
import {toast} from '@/core/dialogs'
import {SumBar} from '../goods/SumBar'
import type {CartLine, TickedCart} from './useTickedCart'

interface CartFootProps<Line> {
  cart: TickedCart<Line>
  /** Deletes the ticked lines instead of ordering them. */
  isEditing: boolean
  /** What the ticked lines come to. */
  total: string
  onSettle: (ids: Id[]) => void
  remove: (ids: Id[]) => Promise<void>
}

/** What can be done with the ticked lines of a cart. */
export function CartFoot<Line extends CartLine>(props: CartFootProps<Line>) {
  const {cart, isEditing, total, onSettle, remove} = props
  const ids = cart.lines.filter(line => line.checked).map(line => line.id)

  const settle = useAction(async () => {
    if (ids.length === 0) return toast.info(noneTicked, 2)
    onSettle(ids)
  })
  const removeTicked = useRemoval<Id[]>(cart, {
    ask: {title: '是否确认删除选中的商品？', message: '', verb: '确认'},
    send: remove,
  })
  return (
    <SumBar button={isEditing ? undefined : `去结算(${ids.length})`} onPress={() => void settle()}>
      <CheckBox checked={cart.isAllTicked} onChange={cart.tickAll} style={styles.all}>
        全选
      </CheckBox>
      {isEditing ? (
        <OutlineButton
          text="删除"
          tint={color.brand}
          style={styles.delete}
          onPress={() => void (ids.length === 0 ? toast.info(noneTicked, 2) : removeTicked(ids))}
        />
      ) : (
        <Text style={styles.label}>
          合计：<Text style={styles.total}>{total}</Text>
        </Text>
      )}
    </SumBar>
  )
}

const noneTicked = '请至少选择一个商品'

const styles = StyleSheet.create({
  all: {marginRight: 'auto'},
  label: {marginRight: gap.m, fontSize: font.m, color: color.text},
  total: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  delete: {marginRight: gap.m},
})
