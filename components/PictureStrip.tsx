import {ScrollView, StyleSheet} from 'react-native'
import {px2dp} from './metrics'
import {Picture} from './Picture'
import {radius} from './theme'

interface PictureStripProps {
  urls: (string | null | undefined)[]
  /** As the server keeps them, not in the small form for lists. */
  isFull?: boolean
}

/** Square pictures in a row that is pushed sideways. */
export function PictureStrip({urls, isFull}: PictureStripProps) {
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {urls.map((url, index) => (
        <Picture key={index} url={url} isFull={isFull} style={styles.picture} />
      ))}
    </ScrollView>
  )
}

const side = px2dp(105)

const styles = StyleSheet.create({
  strip: {gap: px2dp(10)},
  picture: {width: side, height: side, borderRadius: radius.s},
})
