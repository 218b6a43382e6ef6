import {useLayoutEffect} from 'react'
import {create} from 'zustand'
import {pauseTaps} from './TapPause'
import {useBack} from './useBack'

/** How many of them are open. */
export const useWindows = create(() => ({count: 0}))

const change = (step: number) => useWindows.setState(({count}) => ({count: count + step}))

/**
 * What every window does that opens over something else: Back closes it instead of what lies
 * below, and the second tap of a double tap hits neither it nor, once it has closed, that.
 */
export function useWindow(close: (() => void) | undefined) {
  // Before anybody can see the change, and press.
  useLayoutEffect(() => {
    pauseTaps()
    change(1)
    return () => {
      pauseTaps()
      change(-1)
    }
  }, [])
  useBack(
    () => {
      close?.()
      return close !== undefined
    },
    {isWindow: true},
  )
}
