import {StyleSheet, Text, type TextInputProps} from 'react-native'
import {InputField} from '@/components/Field'
import {color, font} from '@/components/theme'

interface AmountFieldProps extends Omit<TextInputProps, 'value'> {
  label: string
  value: number | string | null
  /** What it is an amount of: "元", "%". */
  unit: string | undefined
}

/** A row of a form for an amount. */
export const AmountField = ({value, unit, ...input}: AmountFieldProps) => (
  <InputField value={String(value ?? '')} keyboardType="decimal-pad" {...input}>
    <Text style={styles.unit}>{unit}</Text>
  </InputField>
)

const styles = StyleSheet.create({
  unit: {width: 20, textAlign: 'right', fontSize: font.m, color: color.soft},
})
