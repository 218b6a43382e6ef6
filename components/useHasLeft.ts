import {useEffect, useRef} from 'react'

/** Says whether the screen or window has gone: late answers find nobody there. */
export function useHasLeft() {
  const hasLeft = useRef(false)
  useEffect(() => {
    hasLeft.current = false
    return () => void (hasLeft.current = true)
  }, [])
  return hasLeft
}
