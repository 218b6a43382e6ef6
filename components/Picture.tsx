import {
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {Icon, type IconName} from './Icon'
import {thumbnail} from './remoteImages'
import {color} from './theme'

interface PictureProps {
  url: string | null | undefined
  /** As the server keeps it, not in the small form for lists. */
  isFull?: boolean
  /** Stands there while there is none. */
  sign?: IconName
  /** Its size and corners. */
  style: StyleProp<ImageStyle & ViewStyle>
}

/**
 * A record's picture. Without one a sign stands there: an empty square looks as if it were still
 * loading.
 */
export const Picture = ({url, isFull, sign = 'ios-image', style}: PictureProps) =>
  url ? (
    <Image source={isFull ? {uri: url} : thumbnail(url)} style={[styles.ground, style]} />
  ) : (
    <View style={[styles.ground, styles.none, style]}>
      <Icon name={sign} size={36} color="rgba(0,0,0,0.2)" />
    </View>
  )

const styles = StyleSheet.create({
  ground: {backgroundColor: color.page},
  none: {alignItems: 'center', justifyContent: 'center'},
})
