import {useRef, useState} from 'react'
import {Lost, Refusal} from '@/core/reply'
import type {Again} from './Retry'
import type {Reloadable} from './useAction'
import {useOpening} from './useOpening'
import {useReading} from './useReading'
import {type Telling, useTelling} from './useTelling'

export interface LoadedRecord<Data> extends Reloadable {
  /** Undefined until it has come. */
  data: Data | undefined
  /** Loads it again; of several loads under way the newest counts. */
  loadInPlace: () => Promise<void>
  /** The same after a change: what shows goes if the request is lost. */
  loadAnew: () => Promise<void>
  /** Changes the loaded record here, as after the server has taken a change. */
  change: (edit: (data: Data) => Data) => void
  /** Set while the screen has nothing to show; `Screen` puts it there. */
  retry: Again | undefined
}

export interface RecordOptions<Data> extends Telling {
  /** Gets a copy of the record whenever it changes: the list below shows it, too. */
  keep?: (data: Data) => void
}

/** The record that a screen is about: loaded when the screen opens, and again by `loadInPlace`. */
export function useRecord<Data>(
  request: () => Promise<Data>,
  {keep, ...telling}: RecordOptions<Data> = {},
): LoadedRecord<Data> {
  const [data, setData] = useState<Data>()
  const [failure, setFailure] = useState<unknown>()
  const tell = useTelling(telling)
  const {readAgain, noteChange} = useReading()
  const newest = useRef(0)
  const isOutdated = useRef(false)
  const held = useRef<Data>(undefined)
  /** The list below hears of it also when this screen has gone meanwhile. */
  const show = (next: Data | undefined) => {
    held.current = next
    setData(next)
    if (next !== undefined) keep?.(next)
  }
  const ask = async () => {
    const turn = (newest.current += 1)
    setFailure(undefined)
    try {
      const found = await (held.current ? readAgain(request) : request())
      if (found === null) throw new Lost('The reply holds no record')
      if (turn !== newest.current) return
      show(found)
      isOutdated.current = false
    } catch (error) {
      if (turn !== newest.current) return
      setFailure(error)
      if (isOutdated.current && !(error instanceof Refusal)) show(undefined)
      throw error
    }
  }
  const loadInPlace = async () => void (await tell(ask))
  useOpening(loadInPlace)
  const retry = failure instanceof Refusal ? failure.message : failure ? loadInPlace : undefined
  return {
    data,
    loadInPlace,
    async loadAnew() {
      isOutdated.current = true
      await loadInPlace()
    },
    change(edit) {
      if (!held.current) return
      noteChange()
      show(edit(held.current))
    },
    retry: data === undefined ? retry : undefined,
  }
}
