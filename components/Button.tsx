import type {ReactNode} from 'react'
import {
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {isAppHeld} from '@/core/hold'
import {isAndroid} from '@/core/platform'

interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'hitSlop'> {
  style?: StyleProp<ViewStyle>
  /** How far around it a tap still counts: what is smaller than 44 needs it. */
  hitSlop?: number | Insets
  /** A screen reader goes through its content, where there is more to press, instead of taking all for one. */
  holdsButtons?: boolean
  children?: ReactNode
}

/**
 * Makes its children pressable the way the phone does it: a ripple on Android, else they dim.
 * Without `onPress` it leaves taps, also those beside it, to what it stands in.
 */
export function Button({style, hitSlop, holdsButtons, onPress, children, ...rest}: ButtonProps) {
  // Browsers know no slop.
  const room = Platform.OS === 'web' && hitSlop !== undefined && !rest.disabled && (
    <View style={roomOf(hitSlop)} />
  )
  if (!onPress) {
    return (
      <View style={[style, room && styles.roomy]} hitSlop={hitSlop}>
        {room}
        {children}
      </View>
    )
  }
  return (
    <Pressable
      role={holdsButtons ? 'group' : 'button'}
      accessible={!holdsButtons}
      android_ripple={{color: 'rgba(0,0,0,0.1)', foreground: true}}
      style={({pressed}) => [style, room && styles.roomy, pressed && !isAndroid && {opacity: 0.6}]}
      hitSlop={hitSlop}
      // A busy phone hears a tap late, and screen readers press what lies under a cover.
      onPress={event => isAppHeld() || onPress(event)}
      {...rest}
    >
      {room}
      {children}
    </Pressable>
  )
}

function roomOf(slop: number | Insets): ViewStyle {
  if (typeof slop === 'number') return {position: 'absolute', inset: -slop}
  const {top = 0, right = 0, bottom = 0, left = 0} = slop
  return {position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left}
}

const styles = StyleSheet.create({
  roomy: {overflow: 'visible'},
})
