import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {closeAfter} from './closeAfter'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'
import {color, font, gap} from './theme'
import {useCloseWithPage} from './useCloseWithPage'

interface AmountDialogProps {
  title: string
  label: string
  /** What it opens with. */
  start: number | string
  placeholder?: string
  onClose: () => void
  /** Gets the amount as it was typed; the dialog closes when that is done, unless it gives false. */
  onDone: (typed: string) => unknown
}

/** Asks for an amount of money. It is there as long as it is drawn. */
export function AmountDialog(props: AmountDialogProps) {
  const {title, label, start, placeholder, onClose, onDone} = props
  const [typed, setTyped] = useState(String(start))
  useCloseWithPage(onClose)
  const take = () => void closeAfter(onDone(typed), onClose)
  return (
    <Dialog visible title={title} onClose={onClose} actions={[{text: '确定', onPress: take}]}>
      <View style={styles.row}>
        <Text style={styles.text}>{label}</Text>
        <TextBox
          style={styles.field}
          value={typed}
          onChangeText={setTyped}
          onSubmitEditing={take}
          placeholder={placeholder}
          aria-label={label}
          keyboardType="decimal-pad"
          selectTextOnFocus
          autoFocus
        />
        <Text style={styles.text}>元</Text>
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  field: {flex: 1},
  text: {fontSize: font.m, color: color.text},
})
