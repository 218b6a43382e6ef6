import {StyleSheet, TextInput, type TextInputProps} from 'react-native'
import {color, font, gap, radius} from './theme'

export interface TextBoxProps extends TextInputProps {
  /** How many lines it has room for at first; it grows with its text. */
  lines?: number
}

/** A grey box to write in, for dialogs and wherever a form's row has no room. */
export const TextBox = ({lines = 1, style, ...input}: TextBoxProps) => (
  <TextInput
    style={[styles.box, lines > 1 && [styles.area, {minHeight: 2 * gap.m + lines * 20}], style]}
    placeholderTextColor={color.hint}
    multiline={lines > 1}
    {...input}
  />
)

/** On a phone a field of several lines is as high as its text; a browser has to be told. */
const growing = {fieldSizing: 'content'} as object

const styles = StyleSheet.create({
  box: {
    height: 42,
    minWidth: 0,
    paddingHorizontal: gap.m,
    paddingVertical: 0,
    borderRadius: radius.s,
    backgroundColor: color.page,
    fontSize: font.m,
    color: color.text,
  },
  area: {
    ...growing,
    height: 'auto',
    flexShrink: 1,
    paddingVertical: gap.m,
    lineHeight: 20,
    textAlignVertical: 'top',
  },
})
