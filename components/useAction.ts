import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {type Envelope, Lost, Refusal} from '@/core/reply'
import {useLoading} from './useLoading'

interface ActionOptions {
  /** What the loading toast says; false: none. */
  loading?: string | false
  /** Takes the place of the toast with the server's message; false: a refusal shows nothing. */
  refused?: false | ((reply: Envelope) => void)
  /** What a lost request shows; false: nothing. */
  lost?: string | false
}

/**
 * What a button starts. Shows the loading toast while it runs and ignores further taps meanwhile.
 * The work `accept`s replies: a refusal or a lost request ends it and is told to the user once.
 */
export function useAction<Args extends unknown[]>(
  work: (...args: Args) => Promise<unknown>,
  {loading, refused, lost = networkError}: ActionOptions = {},
): (...args: Args) => Promise<void> {
  const [isRunning, setRunning] = useState(false)
  const busy = useRef(false)
  const left = useRef(false)
  useLoading(isRunning && loading !== false, loading || undefined)
  useEffect(() => {
    left.current = false
    return () => void (left.current = true)
  }, [])

  return async (...args) => {
    if (busy.current) return
    busy.current = true
    setRunning(true)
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
      busy.current = false
      setRunning(false)
    }
  }
}
