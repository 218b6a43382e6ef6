import {Dimensions} from 'react-native'
import {isAndroid} from '@/core/platform'
import {bars} from './bars'

/** The window as it was when the app started: turning the phone changes nothing. */
const {width: screenW, height: screenH} = Dimensions.get('window')
export {screenH, screenW}

/** As on a small phone with an enlarged display: what stands side by side elsewhere has no room. */
export const isNarrow = screenW < 340

/** What the phone's own bars cover at the top and at the bottom of every screen. */
export const topInset = bars.current?.top ?? 0
export const bottomInset = bars.current?.bottom ?? 0

/** The title bar with the status bar above it. */
export const topbarHeight = (isAndroid ? 56 : 44) + topInset

/** Sizes are designed for a window 375 wide and grow with it. */
export const px2dp = (size: number) => (size * screenW) / 375
