import {StyleSheet, Text, View} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {toast} from '@/core/dialogs'
import {isAmount} from '@/core/money'

interface SettleDialogProps {
  /** The amount as it is typed. */
  amount: string
  onChange: (amount: string) => void
  onClose: () => void
  /** Settles the order with an amount that can have been collected; the dialog closes when that is done. */
  onDone: () => Promise<boolean>
}

/** Asks the distributor what he has collected for an order. It is there as long as it is drawn. */
export function SettleDialog({amount, onChange, onClose, onDone}: SettleDialogProps) {
  const take = () => {
    if (!isAmount(amount)) toast.fail('请输入合理的结算金额')
    else if (Number(amount) === 0) toast.fail('结算金额必须大于0')
    else void closeAfter(onDone(), onClose)
  }
  return (
    <Dialog
      visible
      title="输入结算金额"
      onClose={onClose}
      actions={[{text: '确定', onPress: take}]}
    >
      <View style={styles.row}>
        <Text style={styles.label}>金额：</Text>
        <TextBox
          style={styles.field}
          value={amount}
          onChangeText={onChange}
          placeholder="请输入结算接"
          keyboardType="decimal-pad"
          maxLength={11}
          aria-label="金额"
          autoFocus
        />
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  label: {fontSize: font.m, color: color.text},
  field: {flex: 1},
})
