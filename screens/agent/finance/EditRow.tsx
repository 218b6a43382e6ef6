import type {ComponentProps} from 'react'
import {StyleSheet, TextInput, type TextInputProps, View} from 'react-native'
import {InfoRow, useRowText} from '@/components/InfoCard'
import {color} from '@/components/theme'

/** A row that one fills in: an `InfoRow` high enough for a finger. */
export const EditRow = (props: ComponentProps<typeof InfoRow>) => (
  <View style={styles.row}>
    <InfoRow {...props} />
  </View>
)

export const InputRow = ({label, style, ...input}: TextInputProps & {label: string}) => (
  <EditRow label={label}>
    <TextInput
      style={[styles.input, {fontSize: useRowText().fontSize}, style]}
      placeholderTextColor={color.hint}
      aria-label={label}
      {...input}
    />
  </EditRow>
)

const spare = 7

const styles = StyleSheet.create({
  row: {paddingVertical: spare},
  input: {
    flex: 1,
    minWidth: 0,
    height: 22 + 2 * spare,
    marginVertical: -spare,
    padding: 0,
    color: color.text,
  },
})
