import {useState} from 'react'
import {Lost} from '@/core/reply'
import {type ActionOptions, useAction} from './useAction'
import {useOpening} from './useOpening'

interface LoadedRecord<Data> {
  /** Undefined until it has come. */
  data: Data | undefined
  load: () => Promise<void>
  /** Set while the screen has nothing to show because the request was lost; `Screen` offers it. */
  retry: (() => void) | undefined
}

/** The record that a screen is about: loaded when the screen opens, and again by `load`. */
export function useRecord<Data>(
  ask: () => Promise<Data>,
  options?: ActionOptions,
): LoadedRecord<Data> {
  const [data, setData] = useState<Data>()
  const [isLost, setLost] = useState(false)
  const load = useAction(async () => {
    setLost(false)
    try {
      setData(await ask())
    } catch (error) {
      setLost(error instanceof Lost)
      throw error
    }
  }, options)
  useOpening(load)
  return {data, load, retry: isLost && data === undefined ? load : undefined}
}
