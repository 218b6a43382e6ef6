import {useNavigation} from '@react-navigation/native'
import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Id} from '@/api/common'
import {CheckBox} from '@/components/CheckBox'
import {Dialog} from '@/components/Dialog'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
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
  /** Throws a refusal. */
  remove: (ids: Id[]) => Promise<unknown>
}

/** What can be done with the ticked lines of a cart. Belongs right under `Screen`. */
export function CartFoot<Line extends CartLine>(props: CartFootProps<Line>) {
  const {cart, isEditing, total, onSettle, remove} = props
  const navigation = useNavigation()
  const [doomed, setDoomed] = useState<Id[]>([])
  const ids = cart.lines.filter(line => line.checked).map(line => line.id)

  const start = async () => {
    if (ids.length === 0) return toast.info('请至少选择一个商品', 2)
    if (isEditing) return setDoomed(ids)
    // The last quantities may take long to be sent, and the user may have gone meanwhile.
    await cart.whenSent()
    if (navigation.isFocused()) onSettle(ids)
  }

  const removeDoomed = useAction(
    async () => {
      await remove(doomed)
      setDoomed([])
      await cart.reload()
    },
    {
      refused: false,
      on: {
        reload() {
          setDoomed([])
          return cart.reload()
        },
      },
    },
  )
  return (
    <>
      <SumBar button={isEditing ? undefined : `去结算(${ids.length})`} onPress={() => void start()}>
        <CheckBox checked={cart.isAllTicked} onChange={cart.tickAll} style={styles.all}>
          全选
        </CheckBox>
        {isEditing ? (
          <OutlineButton
            text="删除"
            tint={color.brand}
            style={styles.delete}
            onPress={() => void start()}
          />
        ) : (
          <Text style={styles.label}>
            合计:<Text style={styles.total}>{total}</Text>
          </Text>
        )}
      </SumBar>
      <Dialog
        visible={doomed.length > 0}
        actions={[
          {text: '取消', onPress: () => setDoomed([])},
          {text: '确认', onPress: () => void removeDoomed()},
        ]}
      >
        <Text style={styles.question}>是否确认删除选中的商品？</Text>
      </Dialog>
    </>
  )
}

const styles = StyleSheet.create({
  all: {marginRight: 'auto'},
  label: {marginRight: gap.m, fontSize: font.m, color: color.text},
  total: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  delete: {marginRight: gap.m},
  question: {
    paddingVertical: gap.m,
    textAlign: 'center',
    fontSize: font.l,
    lineHeight: 24,
    color: color.text,
  },
})
