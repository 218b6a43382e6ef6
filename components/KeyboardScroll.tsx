import {ScrollView, type ScrollViewProps} from 'react-native'

/** A form's scroll view: the field in use stays above the keyboard, buttons work while it is up. */
export function KeyboardScroll(props: ScrollViewProps) {
  return (
    <ScrollView
      style={{flex: 1}}
      keyboardShouldPersistTaps="handled"
      // For iPhones; on Android `Screen` makes room.
      automaticallyAdjustKeyboardInsets
      {...props}
    />
  )
}
