import {Dimensions, StatusBar} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {isAndroid} from '@/core/platform'

/** The window as it was when the app started: turning the phone changes nothing. */
const {width: screenW, height: screenH} = Dimensions.get('window')
export {screenH, screenW}

/** As on a small phone with an enlarged display: what stands side by side elsewhere has no room. */
export const isNarrow = screenW < 340

const inset = initialWindowMetrics?.insets

/**
 * What the phone's own bars cover at the top and at the bottom of every screen. An Android phone
 * that hasn't drawn its window yet knows only the height of its status bar.
 */
export const topInset = inset?.top ?? StatusBar.currentHeight ?? 0
export const bottomInset = inset?.bottom ?? 0

/** The title bar with the status bar above it. */
export const topbarHeight = (isAndroid ? 56 : 44) + topInset

/** Sizes are designed for a window 375 wide and grow with it. */
export const px2dp = (size: number) => (size * screenW) / 375
