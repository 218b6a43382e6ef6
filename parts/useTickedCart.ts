import {useEffect, useEffectEvent, useRef, useState} from 'react'
import type {Id} from '@/api/common'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'

export interface CartLine {
  id: Id
  /** The quantity that the server holds. */
  count: number
}

/** A line with its tick and the quantity that the user sees. */
export type Ticked<Line> = Line & {checked: boolean; quantity: number}

/** What the cart asks of the server. A refusal or a lost request is thrown. */
interface CartRequests<Line> {
  load: () => Promise<Line[]>
  setCount: (id: Id, count: number) => Promise<unknown>
}

export interface TickedCart<Line> {
  lines: Ticked<Line>[]
  isAllTicked: boolean
  tick(id: Id): void
  tickAll(): void
  setQuantity(id: Id, quantity: number): void
  /** Changes a line on the phone only. */
  change(id: Id, edit: (line: Ticked<Line>) => Ticked<Line>): void
  reload(): Promise<void>
}

/** A cart on the server, of which some lines are ticked to be ordered or deleted. */
export function useTickedCart<Line extends CartLine>(
  requests: CartRequests<Line>,
): TickedCart<Line> {
  const [lines, setLines] = useState<Ticked<Line>[]>([])
  const [isAllTicked, setAllTicked] = useState(false)
  const unsent = useRef(new Map<Id, number>())

  const reload = useAction(
    async () => {
      const loaded = await requests.load()
      setLines(loaded.map(line => ({...line, checked: false, quantity: line.count})))
      setAllTicked(false)
    },
    {loading: false, refused: ({msg}) => toast.info(msg)},
  )
  const open = useEffectEvent(() => void reload())
  useEffect(() => open(), [])

  const change: TickedCart<Line>['change'] = (id, edit) =>
    setLines(now => now.map(line => (line.id === id ? edit(line) : line)))

  /** Sends one count after another, so that the server ends with what was asked last. */
  const sendCounts = useAction(async () => {
    try {
      // Counts that are changed meanwhile join the end of the map.
      for (const [id, count] of unsent.current) {
        unsent.current.delete(id)
        await requests.setCount(id, count)
        change(id, line => ({...line, count}))
      }
    } catch (error) {
      unsent.current.clear()
      setLines(now => now.map(line => ({...line, quantity: line.count})))
      throw error
    }
  })

  return {
    lines,
    isAllTicked,
    tick(id) {
      const next = lines.map(line => (line.id === id ? {...line, checked: !line.checked} : line))
      setLines(next)
      setAllTicked(next.every(line => line.checked))
    },
    tickAll() {
      setLines(lines.map(line => ({...line, checked: !isAllTicked})))
      setAllTicked(!isAllTicked)
    },
    setQuantity(id, quantity) {
      change(id, line => ({...line, quantity}))
      unsent.current.set(id, quantity)
      void sendCounts()
    },
    change,
    reload,
  }
}
