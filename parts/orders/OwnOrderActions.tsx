import {StyleSheet, View} from 'react-native'
import {bottomInset} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {OrderStatus} from '@/core/codes'
import {StatusWord} from '../status/StatusBadge'

interface OwnOrderActionsProps {
  orderStatus: number
  canPay: boolean
  canCancel: boolean
  onPay: () => void
  onCancel: () => void
  /** In a list's row; else it is the foot of the order's own page. */
  isInRow?: boolean
}

/** Feast orders and group-buy orders share these codes. */
const words: Partial<Record<number, string>> = {
  [OrderStatus.signed]: '确认收货',
  [OrderStatus.cancelled]: '已取消',
}

/** What customers can do with an order of theirs, or a word on it. */
export function OwnOrderActions(props: OwnOrderActionsProps) {
  const {orderStatus, canPay, canCancel, onPay, onCancel, isInRow} = props
  const word = words[orderStatus]
  // An order's own page still ends above the phone's lower bar.
  if (!canPay && !canCancel && !word) return isInRow ? null : <View style={styles.room} />
  const size = isInRow ? styles.small : styles.button
  return (
    <View style={[styles.actions, !isInRow && styles.foot]}>
      {canPay && <OutlineButton text="支付" tint={color.brand} style={size} onPress={onPay} />}
      {canCancel && <OutlineButton text="取消" tint={color.link} style={size} onPress={onCancel} />}
      <StatusWord text={word} />
    </View>
  )
}

const styles = StyleSheet.create({
  actions: {flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: gap.s},
  foot: {
    height: 50 + bottomInset,
    paddingBottom: bottomInset,
    paddingHorizontal: gap.m,
    gap: gap.m,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  room: {height: bottomInset},
  button: {minWidth: 88, height: 34},
  small: {minWidth: 52},
})
