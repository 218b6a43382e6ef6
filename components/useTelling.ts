import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {type Envelope, Lost, Refusal} from '@/core/reply'
import {useLoading} from './useLoading'

export interface Telling {
  /** What the loading sign says; false: none. */
  loading?: string | false
  /** Takes the place of the toast with the server's message; false: a refusal shows nothing. */
  refused?: false | ((reply: Envelope) => void)
  /** What a lost request shows; false: nothing. */
  lost?: string | false
  /** Whoever has left the screen hears of a failure, too. */
  isForAll?: true
}

export type Outcome = 'done' | 'refused' | 'lost'

/**
 * Runs requests and tells how they go: a sign shows while they are under way, a failure is told
 * once, and not to a screen that has gone.
 */
export function useTelling({loading, refused, lost = networkError, isForAll}: Telling = {}) {
  const [running, setRunning] = useState(0)
  const hasLeft = useRef(false)
  useEffect(() => {
    hasLeft.current = false
    return () => void (hasLeft.current = true)
  }, [])
  useLoading(running > 0 && loading !== false, loading || undefined)

  const tell = (error: unknown) => {
    if (hasLeft.current && !isForAll) return
    if (!(error instanceof Refusal)) {
      if (lost) toast.fail(lost)
    } else if (typeof refused === 'function') refused(error.reply)
    else if (refused !== false) toast.fail(error.reply.msg)
  }
  return async (work: () => Promise<unknown>): Promise<Outcome> => {
    setRunning(count => count + 1)
    try {
      await work()
      return 'done'
    } catch (error) {
      // An answer that can't be read is as good as none.
      if (!(error instanceof Refusal || error instanceof Lost)) console.error(error)
      tell(error)
      return error instanceof Refusal ? 'refused' : 'lost'
    } finally {
      setRunning(count => count - 1)
    }
  }
}
