import {useEffect, useLayoutEffect, useRef, useState} from 'react'
import {beginAlone, toast} from '@/core/dialogs'
import {createQueue, type Queue} from './queue'
import {type Telling, useTelling} from './useTelling'

/** What the server holds, a screen shows and actions change: a record or a list. */
export interface Held {
  /** Loads it again because what shows may no longer be true. */
  reload: () => Promise<unknown>
  /** The same, but what shows stays until the answer comes. */
  load?: () => Promise<unknown>
  queue?: Queue
}

export interface ActionOptions extends Telling {
  /**
   * What the work changes. Its actions run one after the other, and after a failure it loads again
   * before the next one begins: a lost request may have acted all the same, and who is refused has
   * seen something else than the server.
   */
  on?: Held
}

/** What an action is told. By functions nobody could tell a second press from another wish. */
export type Wish = string | number | boolean | null | undefined | (object & {call?: never})

/**
 * What a button starts. Pressed twice it runs once; another wish about the same record waits for
 * its turn, and then finds the state of that moment. The work begins with the question that it may
 * ask, `accept`s replies, and ends with the first that is refused or lost: that is told to the user
 * once, and what waited behind it is called off. The promise says whether all has been done; work
 * that is given up returns false.
 */
export function useAction<Args extends Wish[]>(
  work: (...args: Args) => Promise<unknown>,
  {on, ...telling}: ActionOptions = {},
): (...args: Args) => Promise<boolean> {
  const [own] = useState(createQueue)
  const newest = useRef(work)
  useLayoutEffect(() => void (newest.current = work))
  const settle = useSettled()
  const attempt = useTelling(telling)

  return async (...args) => {
    const call = (on?.queue ?? own).join(newest, args)
    if (!call) return false
    toast.startAnew()
    let isDone = false
    const outcome = await attempt(async () => {
      if (!(await call.turn)) return
      const hasLeft = !call.isFirst && (await settle())
      const begin = () => newest.current(...args)
      isDone = (await (hasLeft ? beginAlone(begin) : begin())) !== false
    }, call.callOffOthers)
    try {
      if (outcome === 'lost') await on?.reload()
      if (outcome === 'refused') await on?.load?.()
    } finally {
      call.leave()
    }
    return isDone
  }
}

/** Waits until the screen shows all that has been set so far. One that has gone shows no more: true. */
function useSettled(): () => Promise<boolean> {
  const [turn, setTurn] = useState(0)
  const goOn = useRef(() => {})
  const hasLeft = useRef(false)
  useEffect(() => goOn.current(), [turn])
  useEffect(() => {
    hasLeft.current = false
    return () => {
      hasLeft.current = true
      goOn.current()
    }
  }, [])
  return () =>
    new Promise(resolve => {
      const finish = () => resolve(hasLeft.current)
      if (hasLeft.current) return finish()
      goOn.current = finish
      setTurn(count => count + 1)
    })
}
