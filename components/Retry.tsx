import {StyleSheet, Text} from 'react-native'
import {Button} from './Button'
import {px2dp} from './metrics'
import {color, font} from './theme'

/** Stands where a request was lost before it could show anything; a tap asks again. */
export const Retry = ({onPress}: {onPress: () => void}) => (
  <Button style={styles.place} onPress={onPress}>
    <Text style={styles.text}>加载失败，点击重试</Text>
  </Button>
)

const styles = StyleSheet.create({
  place: {flexGrow: 1, alignItems: 'center', paddingVertical: px2dp(160)},
  text: {fontSize: font.m, color: color.faint},
})
