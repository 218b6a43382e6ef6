import type {ReactNode} from 'react'
import {StyleSheet, TextInput, type TextInputProps, View} from 'react-native'
import {color, font, gap, radius} from '@/components/theme'

interface EntryFieldProps extends TextInputProps {
  /** What stands in the field at its right end. */
  children?: ReactNode
}

/** A field of the login pages; its placeholder is its name. */
export function EntryField({children, ...input}: EntryFieldProps) {
  return (
    <View style={styles.field}>
      <TextInput
        style={styles.input}
        placeholderTextColor={color.faint}
        aria-label={input.placeholder}
        {...input}
      />
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  field: {
    height: 50,
    marginHorizontal: gap.m,
    marginTop: gap.m,
    paddingLeft: gap.l,
    paddingRight: gap.xs,
    borderRadius: radius.m,
    backgroundColor: color.page,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  input: {flex: 1, height: 50, minWidth: 0, padding: 0, fontSize: font.l, color: color.text},
})
