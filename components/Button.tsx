import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native'
import {isAndroid} from '@/core/platform'

interface ButtonProps extends Omit<PressableProps, 'style'> {
  style?: StyleProp<ViewStyle>
}

/** Makes its children pressable the way the phone does it: a ripple on Android, else they dim. */
export function Button({style, ...rest}: ButtonProps) {
  return (
    <Pressable
      accessibilityRole="button"
      android_ripple={{color: 'rgba(0,0,0,0.1)'}}
      style={({pressed}) => [style, pressed && !isAndroid && {opacity: 0.6}]}
      {...rest}
    />
  )
}
