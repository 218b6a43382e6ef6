import {StyleSheet, Text} from 'react-native'
import {color, font, gap, radius} from './theme'

export type Tint = `#${string}`

interface BadgeProps {
  /** Without a text there is no badge. */
  text: string | null | undefined
  tint?: Tint
}

/** A short coloured word for a status. It doesn't look like a button. */
export const Badge = ({text, tint = color.soft}: BadgeProps) =>
  text ? (
    <Text style={[styles.badge, {color: tint, backgroundColor: `${tint}17`}]} numberOfLines={1}>
      {text}
    </Text>
  ) : null

const styles = StyleSheet.create({
  badge: {
    flexShrink: 0,
    paddingHorizontal: gap.s,
    borderRadius: radius.s,
    fontSize: font.s,
    lineHeight: 22,
    fontWeight: 'bold',
    overflow: 'hidden',
  },
})
