import {useRef} from 'react'
import {toast} from '@/core/dialogs'
import {holdApp, waitForAside} from '@/core/hold'
import {type Outcome, type Telling, useTelling} from './useTelling'

/** What the server holds, a screen shows and actions change: a record or a list. */
export interface Reloadable {
  /** Loads it again because what shows may no longer be true. */
  loadAnew?: () => unknown
  /** The same, but what shows stays until the answer comes. */
  loadInPlace?: () => unknown
}

interface ActionOptions extends Telling {
  /** What the work changes: after a failure it loads again. */
  on?: Reloadable
}

/**
 * Shows what is true after a failure: a lost request may have acted, and who is refused has seen
 * something else than the server.
 */
export async function loadAgain(on: Reloadable | undefined, outcome: Outcome) {
  if (outcome === 'lost') await on?.loadAnew?.()
  if (outcome === 'refused') await on?.loadInPlace?.()
}

/**
 * What a button starts to change something. Until the server has answered and the screen shows what
 * is true, the app takes nothing but answers to questions: nothing is sent twice, or over an old
 * state. So whatever may take longer, as another app does, comes before the action; what only reads
 * runs in `useLookUp`, and what is pressed row after row in `useAside`.
 *
 * The work ends with the first request that is refused or lost: that is told to the user. The promise
 * says whether all has been done; work that is given up returns false.
 */
export function useAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  {on, ...telling}: ActionOptions = {},
): (...args: Args) => Promise<boolean> {
  const isRunning = useRef(false)
  const attempt = useTelling(telling)

  return async (...args) => {
    // The second tap of a double tap may have come before the app was held.
    if (isRunning.current) return false
    isRunning.current = true
    const letGo = holdApp()
    toast.startAnew()
    let isDone = false
    try {
      const outcome = await attempt(async () => {
        // Rows show what was asked of them aside before the server has taken it.
        isDone = (await waitForAside()) && (await work(...args)) !== false
      })
      await loadAgain(on, outcome)
    } finally {
      isRunning.current = false
      letGo()
    }
    return isDone
  }
}
