import {useIsFocused} from '@react-navigation/native'
import {useLayoutEffect} from 'react'
import {create} from 'zustand'
import {pauseTaps} from './TapPause'
import {useBack} from './useBack'

/** How many of them are open, but for those under a page that was opened on top. */
export const useWindows = create(() => ({count: 0}))

const change = (step: number) => useWindows.setState(({count}) => ({count: count + step}))

/**
 * For every window that opens over a screen: Back closes the window and not the screen, and the
 * second tap of a double tap hits neither a window that has just opened nor what lies below one
 * that has just closed.
 */
export function useWindow(close: (() => void) | undefined) {
  const isFocused = useIsFocused()
  // Before the change is drawn, so that no tap comes first.
  useLayoutEffect(() => {
    if (!isFocused) return
    pauseTaps()
    change(1)
    return () => {
      pauseTaps()
      change(-1)
    }
  }, [isFocused])
  useBack(
    () => {
      close?.()
      return close !== undefined
    },
    {isWindow: true},
  )
}
