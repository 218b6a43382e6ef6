import {useState} from 'react'
import {StyleSheet, Text, TextInput, View} from 'react-native'
import {Button} from './Button'
import {color, font, radius} from './theme'

/** What those say who need a quantity while none stands there. */
export const noQuantity = '请输入正确的数量'

interface StepperProps {
  /** Shown as it comes, be it empty or out of range. */
  value: number | string | undefined
  min: number
  max: number
  /** Hears every change; undefined while what stands there is no quantity of the range. */
  onChange: (value: number | undefined) => void
  /** Takes no fractions. */
  isWhole?: boolean
  step?: number
  /** Hears a press on − that would go below `min`; without it that sign is off there. */
  onTooFew?: () => void
}

/** A quantity between − and +; what lies between their steps is typed. */
export function Stepper(props: StepperProps) {
  const {value, min, max, onChange, isWhole, step = 1, onTooFew} = props
  // What is being typed: "", "0." and "12000" stay as they are until the field is left.
  const [draft, setDraft] = useState<string>()
  const count = Number(value) || 0
  const typable = isWhole ? /^\d*/ : /^\d*\.?\d*/

  const type = (text: string) => {
    const typed = text.match(typable)![0]
    setDraft(typed)
    const next = /\d/.test(typed) ? Math.min(max, Number(typed)) : NaN
    if (next !== value) onChange(next >= min ? next : undefined)
  }
  const go = (change: number) => {
    setDraft(undefined)
    // Twelve digits are more than a quantity has and fewer than 0.1 + 0.2 needs to show its dust.
    onChange(Math.min(max, Number((count + change).toPrecision(12))))
  }

  const isLeast = count - step < min
  return (
    <View style={styles.stepper}>
      <Sign
        text="−"
        label="减少"
        isOff={isLeast && !onTooFew}
        onPress={() => (isLeast ? onTooFew?.() : go(-step))}
      />
      <TextInput
        style={styles.field}
        value={draft ?? String(value ?? '')}
        onChangeText={type}
        onBlur={() => setDraft(undefined)}
        keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
        selectTextOnFocus
        maxLength={9}
        aria-label="数量"
      />
      <Sign text="+" label="增加" isOff={count >= max} onPress={() => go(step)} />
    </View>
  )
}

interface SignProps {
  text: string
  label: string
  isOff: boolean
  onPress: () => void
}

function Sign({text, label, isOff, onPress}: SignProps) {
  return (
    <Button style={styles.sign} disabled={isOff} onPress={onPress} aria-label={label} hitSlop={6}>
      <Text style={[styles.signText, isOff && styles.signOff]}>{text}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  stepper: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: color.line,
    borderRadius: radius.s,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  sign: {width: 32, height: 32, alignItems: 'center', justifyContent: 'center'},
  signText: {fontSize: font.xl, lineHeight: 22, color: color.text},
  signOff: {color: color.hint},
  field: {
    width: 56,
    height: 32,
    padding: 0,
    textAlign: 'center',
    fontSize: font.m,
    color: color.text,
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: color.line,
  },
})
