import type {ReactNode} from 'react'
import {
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
  hitSlop?: number
  /** A screen reader goes through its content, where there is more to press, instead of taking all for one. */
  holdsButtons?: boolean
  children?: ReactNode
}

/**
 * Makes its children pressable the way the phone does it: a ripple on Android, else they dim.
 * Without `onPress` it leaves taps to what it stands in.
 */
export function Button({style, hitSlop, holdsButtons, onPress, children, ...rest}: ButtonProps) {
  if (!onPress) return <View style={style}>{children}</View>
  // Browsers know no slop.
  const needsRoom = Platform.OS === 'web' && hitSlop !== undefined && !rest.disabled
  return (
    <Pressable
      role={holdsButtons ? 'group' : 'button'}
      accessible={!holdsButtons}
      android_ripple={{color: 'rgba(0,0,0,0.1)'}}
      style={({pressed}) => [
        style,
        needsRoom && styles.roomy,
        pressed && !isAndroid && {opacity: 0.6},
      ]}
      hitSlop={hitSlop}
      // A busy phone hears a tap late, and screen readers press what lies under a cover.
      onPress={event => isAppHeld() || onPress(event)}
      {...rest}
    >
      {needsRoom && <View style={{position: 'absolute', inset: -hitSlop}} />}
      {children}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  roomy: {overflow: 'visible'},
})
