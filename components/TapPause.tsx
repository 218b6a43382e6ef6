import {StyleSheet, View} from 'react-native'
import {create} from 'zustand'
import {useIsAppHeld} from '@/core/hold'

const usePause = create(() => ({isOn: false}))

/** Longer than between the taps of a double tap, shorter than it takes to read and press. */
const milliseconds = 300
let ending: ReturnType<typeof setTimeout>

/**
 * Lets no tap through for a moment: where a screen or a window opens or closes, the second tap of a
 * double tap would hit what the user has not seen yet.
 */
export function pauseTaps() {
  clearTimeout(ending)
  ending = setTimeout(() => usePause.setState({isOn: false}), milliseconds)
  usePause.setState({isOn: true})
}

export function TapPause() {
  const isHeld = useIsAppHeld()
  return usePause().isOn || isHeld ? <View style={styles.over} testID="tap-pause" /> : null
}

const styles = StyleSheet.create({
  over: {...StyleSheet.absoluteFill, zIndex: 20},
})
