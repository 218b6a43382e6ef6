import {useEffect, useRef} from 'react'

/**
 * For the button of a window that asks for something. The window closes once what the button has
 * started is done: until the server has said yes, what was typed stays. `false` keeps it open.
 */
export function useFinish(close: () => void) {
  const isOpen = useRef(true)
  useEffect(() => {
    isOpen.current = true
    return () => void (isOpen.current = false)
  }, [])
  return async (result: unknown) => {
    const isDone = result instanceof Promise ? await result : result
    // A late answer must not close the window that has been opened since.
    if (isDone !== false && isOpen.current) close()
  }
}
