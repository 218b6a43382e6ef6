import {useRef, useState} from 'react'
import type {Id} from '@/api/common'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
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
  /** Is over when the server has heard of every quantity. */
  whenSent(): Promise<void>
  reload(): Promise<void>
  /** Set while the lines are unknown because the request was lost; `Screen` offers it. */
  retry: (() => void) | undefined
}

/** A cart on the server, of which some lines are ticked to be ordered or deleted. */
export function useTickedCart<Line extends CartLine>(
  requests: CartRequests<Line>,
): TickedCart<Line> {
  const [lines, setLines] = useState<Ticked<Line>[]>([])
  const [isAllTicked, setAllTicked] = useState(false)
  const sent = useRef(Promise.resolve())

  const {load: reload, retry} = useRecord(
    async () => {
      // Quantities that are still on their way would be read too early.
      await sent.current
      const loaded = await requests.load()
      setLines(loaded.map(line => ({...line, checked: false, quantity: line.count})))
      setAllTicked(false)
    },
    {loading: false, refused: ({msg}) => toast.info(msg)},
  )

  const change: TickedCart<Line>['change'] = (id, edit) =>
    setLines(now => now.map(line => (line.id === id ? edit(line) : line)))

  const sendCount = useAction(async (id: Id, count: number) => {
    try {
      await requests.setCount(id, count)
      change(id, line => ({...line, count}))
    } catch (error) {
      // A newer quantity stays: it is still to be sent.
      change(id, line => (line.quantity === count ? {...line, quantity: line.count} : line))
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
      // One after another, so that the server ends with what was asked last.
      sent.current = sent.current.then(() => sendCount(id, quantity))
    },
    whenSent: () => sent.current,
    change,
    reload,
    retry,
  }
}
