import {useState} from 'react'
import {createQueue} from './queue'
import type {Held} from './useAction'

/**
 * For actions on a draft that the server doesn't hold yet: it isn't sent while its photo is. The
 * list behind the form is loaded again when an answer was lost: it may show what came of it.
 */
export function useExclusive(reloadList?: () => unknown): Held {
  const [queue] = useState(createQueue)
  return {queue, reload: async () => reloadList?.()}
}
