import type {ReactNode} from 'react'
import {StyleSheet, Text, TextInput, type TextInputProps, View} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'
import {TextArea, type TextAreaProps} from './TextArea'
import {color, font, gap} from './theme'

interface FieldProps {
  label: string
  onPress?: () => void
  /** Shows the arrow of a row that something around it opens, as a picker does. */
  isOpener?: boolean
  /** What has been chosen, or anything else at the right. */
  children?: ReactNode
  /** Stands there in grey while nothing has been chosen. */
  hint?: string
}

/** A row of a form: its label at the left, what was chosen at the right. */
export function Field({label, onPress, isOpener, children, hint}: FieldProps) {
  const isEmpty = children == null || children === ''
  const row = (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {isEmpty || typeof children === 'string' ? (
        <Text style={[styles.value, isEmpty && styles.hint]} numberOfLines={2}>
          {isEmpty ? hint : children}
        </Text>
      ) : (
        <View style={styles.content}>{children}</View>
      )}
      {(onPress || isOpener) && <Icon name="ios-arrow-forward" size={18} color={color.hint} />}
    </View>
  )
  return onPress ? <Button onPress={onPress}>{row}</Button> : row
}

/** A row of a form in which one writes; its children stand behind the text. */
export function InputField({label, children, ...input}: TextInputProps & {label: string}) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <TextInput
        style={[styles.value, styles.input]}
        placeholderTextColor={color.hint}
        aria-label={label}
        {...input}
      />
      {children}
    </View>
  )
}

/** What a number in a form counts. */
export const Unit = ({text}: {text: string}) => <Text style={styles.label}>{text}</Text>

/** The same for a few lines of text, which stand under their label. */
export const AreaField = (props: TextAreaProps) => (
  <View style={styles.area}>
    <TextArea {...props} />
  </View>
)

const styles = StyleSheet.create({
  area: {
    padding: gap.l,
    backgroundColor: color.card,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  row: {
    height: 50,
    paddingHorizontal: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.card,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  label: {fontSize: font.m, color: color.text},
  value: {flex: 1, textAlign: 'right', fontSize: font.m, color: color.soft},
  hint: {color: color.hint},
  input: {height: 49, minWidth: 0, padding: 0, color: color.text},
  content: {flex: 1, alignItems: 'flex-end'},
})
