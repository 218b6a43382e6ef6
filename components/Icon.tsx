import createIconSet from '@expo/vector-icons/createIconSet'
import FontAwesome from '@expo/vector-icons/FontAwesome'
import glyphs from '@/assets/fonts/Ionicons4.json'

/** Each set loads its font with the first icon that is drawn; until then the icon's place is empty. */
const Ionicons = createIconSet(glyphs, 'Ionicons4', require('@/assets/fonts/Ionicons4.ttf'))

export type IconName = keyof typeof glyphs
export type AwesomeName = keyof typeof FontAwesome.glyphMap

type IconProps = {size?: number; color?: string} & (
  | {name: IconName; font?: 'Ionicons'}
  | {name: AwesomeName; font: 'FontAwesome'}
)

export function Icon({size = 20, color = '#000', ...icon}: IconProps) {
  return icon.font === 'FontAwesome' ? (
    <FontAwesome name={icon.name} size={size} color={color} />
  ) : (
    <Ionicons name={icon.name} size={size} color={color} />
  )
}
