import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'

interface MainButtonProps {
  text: string
  onPress: () => void
  disabled?: boolean
  /** White: what else can be done beside the main thing. */
  isPlain?: boolean
  style?: StyleProp<ViewStyle>
}

/** The wide red button that a form ends with. Several stand below one another. */
export function MainButton({text, onPress, disabled, isPlain, style}: MainButtonProps) {
  return (
    <Button
      style={[styles.button, isPlain && styles.plain, disabled && styles.off, style]}
      onPress={onPress}
      disabled={disabled}
    >
      <Text style={[styles.text, isPlain && styles.plainText]}>{text}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    marginHorizontal: gap.m,
    marginVertical: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.brand,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  plain: {borderWidth: 1, borderColor: color.brand, backgroundColor: color.card},
  off: {opacity: 0.5},
  text: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
  plainText: {color: color.brand},
})
