import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {type Envelope, Lost, Refusal} from '@/core/reply'
import {useLoading} from './useLoading'

export interface ActionOptions {
  /** What the loading toast says; false: none. */
  loading?: string | false
  /** Takes the place of the toast with the server's message; false: a refusal shows nothing. */
  refused?: false | ((reply: Envelope) => void)
  /** What a lost request shows; false: nothing. */
  lost?: string | false
  /** Calls made while it runs count, too: each is about a record of its own. */
  isParallel?: true
}

/**
 * What a button starts. Shows the loading toast while it runs and ignores further taps meanwhile.
 * The work `accept`s replies: a refusal or a lost request ends it and is told to the user once.
 */
export function useAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  {loading, refused, lost = networkError, isParallel}: ActionOptions = {},
): (...args: Args) => Promise<void> {
  const [running, setRunning] = useState(0)
  const busy = useRef(0)
  const left = useRef(false)
  useLoading(running > 0 && loading !== false, loading || undefined)
  useEffect(() => {
    left.current = false
    return () => void (left.current = true)
  }, [])

  return async (...args) => {
    if (busy.current > 0 && !isParallel) return
    busy.current += 1
    setRunning(busy.current)
    try {
      await work(...args)
    } catch (error) {
      if (left.current && (error instanceof Lost || error instanceof Refusal)) return
      if (error instanceof Lost) {
        if (lost) toast.fail(lost)
      } else if (error instanceof Refusal) {
        if (refused) refused(error.reply)
        else if (refused !== false) toast.fail(error.reply.msg)
      } else throw error
    } finally {
      busy.current -= 1
      setRunning(busy.current)
    }
  }
}
