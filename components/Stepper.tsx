import {useState} from 'react'
import {StyleSheet, Text, TextInput, View} from 'react-native'
import {toast} from '@/core/dialogs'
import {Button} from './Button'
import {color, font, radius} from './theme'

/** The message when a quantity is needed and none within the range has been entered. */
export const noQuantity = (min: number, max: number) => `请输入${min}到${max}之间的数量`

interface StepperProps {
  /** Shown as it comes, be it empty or out of range. */
  value: number | string | undefined
  min: number
  max: number
  /**
   * Gets every change; undefined while the text is no quantity within the range. When it is above
   * the range, `most` is `max`, for callers that always need a quantity.
   */
  onChange: (value: number | undefined, most?: number) => void
  /** Takes no fractions; otherwise hundredths are the smallest. */
  isWhole?: boolean
  step?: number
  /** Called when − is pressed at the lowest quantity; without it − is off there. */
  onTooFew?: () => void
}

/** A quantity between − and +; what lies between their steps is typed. */
export function Stepper(props: StepperProps) {
  const {value, min, max, onChange, isWhole, step = 1, onTooFew} = props
  // What is being typed: "", "0." and "12000" stay as they are until the field is left, and what is
  // refused stays until it is mended.
  const [draft, setDraft] = useState<string>()
  const shown = draft ?? String(value ?? '')
  const count = Number(shown) || 0
  const typable = isWhole ? /^(\d*)\.?\d*$/ : /^(\d*\.?\d{0,2})\d*$/

  const type = (text: string) => {
    // Only surplus decimals are cut off: "1,200" is refused, not read as 1.
    const [, typed] = text.match(typable) ?? []
    setDraft(typed ?? text)
    const next = Number(typed || NaN)
    if (next > max) {
      toast.fail(`不能超过${max}`)
      onChange(undefined, max)
    } else if (next !== value) onChange(next >= min ? next : undefined)
  }
  const go = (change: number) => {
    setDraft(undefined)
    // Twelve digits are more than a quantity has, and few enough to hide that 0.1 + 0.2 is not
    // quite 0.3.
    onChange(Math.min(max, Number((count + change).toPrecision(12))))
  }

  const isLeast = count - step < min
  return (
    <View style={styles.stepper}>
      <Sign
        text="−"
        label="减少"
        side="left"
        isOff={isLeast && !onTooFew}
        onPress={() => (isLeast ? onTooFew?.() : go(-step))}
      />
      <TextInput
        style={styles.field}
        value={shown}
        onChangeText={type}
        onBlur={() => value !== undefined && setDraft(undefined)}
        keyboardType={isWhole ? 'number-pad' : 'decimal-pad'}
        selectTextOnFocus
        maxLength={9}
        aria-label="数量"
      />
      <Sign text="+" label="增加" side="right" isOff={count >= max} onPress={() => go(step)} />
    </View>
  )
}

interface SignProps {
  text: string
  label: string
  /** Where it has room for a finger: the field takes taps of its own. */
  side: 'left' | 'right'
  isOff: boolean
  onPress: () => void
}

function Sign({text, label, side, isOff, onPress}: SignProps) {
  return (
    <Button
      style={styles.sign}
      disabled={isOff}
      onPress={onPress}
      aria-label={label}
      hitSlop={{top: 5, bottom: 5, [side]: 10}}
    >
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
