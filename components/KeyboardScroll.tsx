import {ScrollView, type ScrollViewProps} from 'react-native'

/** A form's scroll view: the field in use stays above the keyboard, buttons work while it is up. */
export function KeyboardScroll(props: ScrollViewProps) {
  return (
    <ScrollView
      style={{flex: 1}}
      keyboardShouldPersistTaps="handled"
      // Android makes room for its keyboard by itself.
      automaticallyAdjustKeyboardInsets
      {...props}
    />
  )
}
