import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {toast} from '@/core/dialogs'
import {closeAfter} from './closeAfter'
import {Dialog} from './Dialog'
import {noQuantity, Stepper} from './Stepper'
import {color, font, gap} from './theme'
import {useCloseWithPage} from './useCloseWithPage'

export interface QuantityDialogProps {
  visible: boolean
  onClose: () => void
  /** Gets the quantity; the dialog closes when that is done, unless it gives false. */
  onDone: (count: number) => unknown
  /** The quantity that it opens with: 1 unless given, none for an empty one. */
  start?: number | string | null
  min?: number
  max?: number
  step?: number
  /** Takes no fractions. */
  isWhole?: boolean
  unit?: string
  /** A hint under the quantity. */
  note?: string
  /** What a quantity outside the range is answered with. */
  refusal?: string
  title?: string
  label?: string
}

export function QuantityDialog({visible, ...rest}: QuantityDialogProps) {
  return visible ? <Open {...rest} /> : null
}

function Open(props: Omit<QuantityDialogProps, 'visible'>) {
  const {onClose, onDone, start = 1, min = 0.01, max = 9999, step, unit, note} = props
  const [count, setCount] = useState(start === null || start === '' ? undefined : Number(start))
  useCloseWithPage(onClose)
  const take = () => {
    if (count === undefined || count < min) return toast.fail(props.refusal ?? noQuantity(min, max))
    void closeAfter(onDone(count), onClose)
  }
  return (
    <Dialog
      visible
      title={props.title ?? '编辑数量'}
      onClose={onClose}
      actions={[{text: '确定', onPress: take}]}
    >
      <View style={styles.row}>
        <Text style={styles.text}>{props.label ?? '数量：'}</Text>
        <Stepper
          value={count}
          min={min}
          max={max}
          step={step}
          onChange={setCount}
          isWhole={props.isWhole}
        />
        {unit ? <Text style={styles.text}>{unit}</Text> : null}
      </View>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </Dialog>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  text: {fontSize: font.m, color: color.text},
  note: {marginTop: gap.m, fontSize: font.s, lineHeight: 18, color: color.warn},
})
