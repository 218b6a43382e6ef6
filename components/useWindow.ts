import {useLayoutEffect} from 'react'
import {pauseTaps} from './TapPause'
import {useBack} from './useBack'

/**
 * What every window does that opens over something else: Back closes it instead of what lies
 * below, and the second tap of a double tap hits neither it nor, once it has closed, that.
 */
export function useWindow(close: (() => void) | undefined) {
  // Before anybody can see the change, and press.
  useLayoutEffect(() => {
    pauseTaps()
    return pauseTaps
  }, [])
  useBack(
    () => {
      close?.()
      return close !== undefined
    },
    {isWindow: true},
  )
}
