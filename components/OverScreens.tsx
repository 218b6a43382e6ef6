import {StyleSheet, View} from 'react-native'
import {Lifted} from './Over'
import {Questions} from './Questions'
import {TapPause} from './TapPause'
import {Toast} from './Toast'

/** All that lies over the screens. Stands once, behind them. */
export const OverScreens = () => (
  <View style={styles.window} pointerEvents="box-none">
    <Lifted />
    <Questions />
    <Toast />
    <TapPause />
  </View>
)

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0},
})
