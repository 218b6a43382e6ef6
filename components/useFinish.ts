import {useHasLeft} from './useHasLeft'

/**
 * For the button of a window that asks for something. The window closes once what the button has
 * started is done: until the server has said yes, what was typed stays. `false` keeps it open.
 */
export function useFinish(close: () => void) {
  const hasLeft = useHasLeft()
  return async (result: unknown) => {
    const isDone = result instanceof Promise ? await result : result
    // A late answer must not close the window that has been opened since.
    if (isDone !== false && !hasLeft.current) close()
  }
}
