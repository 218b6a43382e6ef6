import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {px2dp} from './metrics'
import {color, font} from './theme'

/** Asks again for what was lost. Where that can't help, it is the server's word on why. */
export type Again = (() => void) | string

/** Stands where nothing could be loaded that might show. */
export const Retry = ({again}: {again: Again}) => {
  const isRefused = typeof again === 'string'
  return (
    <Button style={styles.place} onPress={isRefused ? undefined : again}>
      <Text style={styles.text}>{isRefused ? again : '加载失败，点击重试'}</Text>
    </Button>
  )
}

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', paddingVertical: px2dp(160)},
  text: {fontSize: font.m, color: color.faint},
})
