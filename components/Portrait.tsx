import {Image, StyleSheet} from 'react-native'
import {remoteImages, thumbnail} from './remoteImages'
import {color} from './theme'

interface PortraitProps {
  url: string | null | undefined
  size: number
  /** As the server keeps it, not in the small form for lists. */
  isFull?: boolean
}

/** Somebody's round picture; who has none gets the app's own. */
export const Portrait = ({url, size, isFull}: PortraitProps) => (
  <Image
    source={url ? (isFull ? {uri: url} : thumbnail(url)) : remoteImages.avatar}
    style={[styles.picture, {width: size, height: size, borderRadius: size / 2}]}
  />
)

const styles = StyleSheet.create({picture: {backgroundColor: color.page}})
