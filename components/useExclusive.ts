import {useState} from 'react'
import {createQueue} from './queue'
import type {Held} from './useAction'

/** For actions on a draft that the server doesn't hold yet: it isn't sent while its photo is. */
export function useExclusive(): Held {
  const [draft] = useState(() => ({queue: createQueue(), reload: async () => {}}))
  return draft
}
