import {Image, ScrollView, StyleSheet} from 'react-native'
import {px2dp} from './metrics'
import {color, radius} from './theme'

/** Square pictures in a row that is pushed sideways. */
export function PictureStrip({urls}: {urls: (string | undefined)[]}) {
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.strip}
    >
      {urls.map((uri, index) => (
        <Image key={index} source={{uri}} style={styles.picture} />
      ))}
    </ScrollView>
  )
}

const side = px2dp(105)

const styles = StyleSheet.create({
  strip: {gap: px2dp(10)},
  picture: {width: side, height: side, borderRadius: radius.s, backgroundColor: color.page},
})
