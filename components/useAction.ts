import {useEffect, useRef, useState} from 'react'
import {networkError, toast} from '@/core/dialogs'
import {type Envelope, Lost, Refusal} from '@/core/reply'
import {useLoading} from './useLoading'

/** What the server holds, a screen shows and actions change: a record or a list. */
export interface Held {
  /** Loads it again because what shows may no longer be true. */
  reload: () => Promise<unknown>
  /** The actions that are changing it right now. */
  changes?: Set<object>
}

export interface ActionOptions {
  /**
   * What the work changes. Its actions exclude each other, and after a lost request, which may have
   * acted all the same, it loads again before the next tap counts.
   */
  on?: Held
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
  {on, loading, refused, lost = networkError, isParallel}: ActionOptions = {},
): (...args: Args) => Promise<void> {
  const [own] = useState(() => new Set<object>())
  const [waiting, setWaiting] = useState(0)
  const left = useRef(false)
  useLoading(waiting > 0 && loading !== false, loading || undefined)
  useEffect(() => {
    left.current = false
    return () => void (left.current = true)
  }, [])

  const run = async (args: Args) => {
    toast.startAnew()
    setWaiting(count => count + 1)
    try {
      await work(...args)
    } finally {
      setWaiting(count => count - 1)
    }
  }
  const tellRefusal = (reply: Envelope) => {
    if (left.current) return
    if (refused) refused(reply)
    else if (refused !== false) toast.fail(reply.msg)
  }

  return async (...args) => {
    const running = on?.changes ?? own
    if (running.size > 0 && !isParallel) return
    running.add(args)
    try {
      await run(args)
    } catch (error) {
      // An answer that can't be read is as good as none.
      if (!(error instanceof Refusal || error instanceof Lost)) console.error(error)
      if (error instanceof Refusal) return tellRefusal(error.reply)
      if (lost && !left.current) toast.fail(lost)
      // Also for the screens below, once this one has gone.
      await on?.reload()
    } finally {
      running.delete(args)
    }
  }
}
