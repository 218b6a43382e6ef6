import type {ReactNode} from 'react'
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {color, gap, radius} from './theme'

interface CardProps {
  onPress?: () => void
  /** The card has buttons of its own inside. */
  holdsButtons?: boolean
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** The white ground of what belongs together; pages are made of such cards. */
export const Card = ({style, ...rest}: CardProps) => (
  <Button style={[styles.card, style]} {...rest} />
)

const styles = StyleSheet.create({
  card: {
    marginHorizontal: gap.m,
    marginTop: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
})
