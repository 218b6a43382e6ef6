import {useEffect, useEffectEvent} from 'react'

/**
 * For a window that opens with a value of what its page shows: when that has to load again, the window
 * doesn't come back with the former value, as if the user had just typed it.
 */
export function useCloseWithPage(onClose: () => void) {
  const close = useEffectEvent(onClose)
  useEffect(() => () => close(), [])
}
