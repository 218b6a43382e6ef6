import {ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'
import {bottomInset} from './metrics'
import {gap} from './theme'

/** A form's scroll view: the field in use stays above the keyboard, buttons work while it is up. */
export function KeyboardScroll(props: ScrollViewProps) {
  return (
    <ScrollView
      style={styles.form}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      // For iPhones; on Android `Screen` makes room.
      automaticallyAdjustKeyboardInsets
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  form: {flex: 1},
  content: {paddingBottom: gap.xl + bottomInset},
})
