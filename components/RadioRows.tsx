import {StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import type {Choice} from './choice'
import {Icon} from './Icon'
import {color, font, gap} from './theme'

interface RadioRowsProps<Value> {
  /** One that is off can be read but not chosen. */
  options: readonly (Choice<Value> & {isOff?: boolean})[]
  /** Undefined: none is chosen yet. */
  value: Value | undefined
  onChange: (value: Value) => void
}

/** One choice a row, the chosen one marked at its right end. */
export function RadioRows<Value>({options, value, onChange}: RadioRowsProps<Value>) {
  return (
    <View role="radiogroup">
      {options.map((option, index) => {
        const isChosen = option.value === value
        return (
          <Button
            key={option.label}
            role="radio"
            aria-checked={isChosen}
            style={[styles.row, index > 0 && styles.further]}
            disabled={option.isOff}
            onPress={() => onChange(option.value)}
          >
            <Text style={[styles.text, option.isOff && styles.off]}>{option.label}</Text>
            <Icon
              name={isChosen ? 'ios-radio-button-on' : 'ios-radio-button-off'}
              size={20}
              color={isChosen ? color.brand : color.hint}
            />
          </Button>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    height: 48,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: color.card,
  },
  further: {borderTopWidth: 1, borderTopColor: color.line},
  text: {fontSize: font.m, color: color.text},
  off: {color: color.hint},
})
