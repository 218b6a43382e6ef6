import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'

interface MainButtonProps {
  text: string
  onPress: () => void
  disabled?: boolean
  style?: StyleProp<ViewStyle>
}

/** The wide red button that a form ends with. */
export function MainButton({text, onPress, disabled, style}: MainButtonProps) {
  return (
    <Button
      style={[styles.button, disabled && styles.off, style]}
      onPress={onPress}
      disabled={disabled}
    >
      <Text style={styles.text}>{text}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: {
    height: 46,
    marginHorizontal: gap.l,
    marginVertical: gap.xl,
    borderRadius: radius.m,
    backgroundColor: color.brand,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  off: {opacity: 0.5},
  text: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
})
