import type {ReactNode} from 'react'
import {Pressable, type PressableProps, type StyleProp, View, type ViewStyle} from 'react-native'
import {isAndroid} from '@/core/platform'

interface ButtonProps extends Omit<PressableProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/**
 * Makes its children pressable the way the phone does it: a ripple on Android, else they dim.
 * Without `onPress` it leaves taps to what it stands in.
 */
export function Button({style, children, ...rest}: ButtonProps) {
  if (!rest.onPress) return <View style={style}>{children}</View>
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={{color: 'rgba(0,0,0,0.1)'}}
      style={({pressed}) => [style, pressed && !isAndroid && {opacity: 0.6}]}
      {...rest}
    >
      {children}
    </Pressable>
  )
}
