import {useRef, useState} from 'react'
import {Lost, Refusal} from '@/core/reply'
import type {Again} from './Retry'
import {type ActionOptions, type Held, useAction} from './useAction'
import {useOpening} from './useOpening'

export interface LoadedRecord<Data> extends Held {
  /** Undefined until it has come. */
  data: Data | undefined
  /** Loads it again; of several loads under way the newest counts. */
  load: () => Promise<void>
  /** The same after a change: what shows goes if the request is lost. */
  reload: () => Promise<void>
  /** Changes the loaded record here, as after the server has taken a change. */
  change: (edit: (data: Data) => Data) => void
  /** Set while the screen has nothing to show; `Screen` puts it there. */
  retry: Again | undefined
}

/** The record that a screen is about: loaded when the screen opens, and again by `load`. */
export function useRecord<Data>(
  ask: () => Promise<Data>,
  options?: ActionOptions,
): LoadedRecord<Data> {
  const [data, setData] = useState<Data>()
  const [failure, setFailure] = useState<unknown>()
  const [changes] = useState(() => new Set<object>())
  const newest = useRef(0)
  const isOutdated = useRef(false)
  const load = useAction(
    async () => {
      const turn = (newest.current += 1)
      setFailure(undefined)
      try {
        const found = await ask()
        if (found === null) throw new Lost('The reply holds no record')
        if (turn !== newest.current) return
        setData(found)
        isOutdated.current = false
      } catch (error) {
        if (turn !== newest.current) return
        setFailure(error)
        if (isOutdated.current && !(error instanceof Refusal)) setData(undefined)
        throw error
      }
    },
    {...options, isParallel: true},
  )
  useOpening(load)
  const retry = failure instanceof Refusal ? failure.message : failure ? load : undefined
  return {
    data,
    load,
    reload() {
      isOutdated.current = true
      return load()
    },
    changes,
    change: edit => setData(now => now && edit(now)),
    retry: data === undefined ? retry : undefined,
  }
}
