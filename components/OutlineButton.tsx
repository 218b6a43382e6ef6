import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {color, font, gap, radius} from './theme'

interface OutlineButtonProps {
  text: string | undefined
  /** The colour of its text and border. */
  tint?: string
  /** Without it the button only says how things stand. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
}

/** A small button beside a text or at the foot of a record. */
export function OutlineButton({text, tint = color.soft, onPress, style}: OutlineButtonProps) {
  return (
    <Button style={[styles.button, {borderColor: tint}, style]} onPress={onPress} hitSlop={8}>
      <Text style={[styles.text, {color: tint}]}>{text}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  button: {
    minWidth: 64,
    height: 28,
    paddingHorizontal: gap.s,
    borderWidth: 1,
    borderRadius: radius.s,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  text: {fontSize: font.m},
})
