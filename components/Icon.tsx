import {Text} from 'react-native'
import {create} from 'zustand'
import glyphs from '@/assets/fonts/Ionicons4.json'
import {loadFont} from './loadFont'

const fontFamily = 'Ionicons4'
const useHasFont = create(() => false)
void loadFont(fontFamily, require('@/assets/fonts/Ionicons4.ttf')).then(() =>
  useHasFont.setState(true),
)

export type IconName = keyof typeof glyphs

interface IconProps {
  name: IconName
  size?: number
  color?: string
}

/** Until the font has come, its place is empty. */
export function Icon({name, size = 20, color = '#000'}: IconProps) {
  const hasFont = useHasFont()
  return (
    <Text allowFontScaling={false} style={{fontFamily, fontSize: size, color}}>
      {hasFont && String.fromCodePoint(glyphs[name])}
    </Text>
  )
}
