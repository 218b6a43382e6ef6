import {useRef, useState} from 'react'
import type {Id} from '@/api/common'
import type {Again} from '@/components/Retry'
import {type Held, useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {cartTotal} from '@/core/money'
import {Refusal} from '@/core/reply'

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

export interface TickedCart<Line> extends Held {
  lines: Ticked<Line>[]
  /** It has loaded and holds nothing. */
  isEmpty: boolean
  isAllTicked: boolean
  /** What the ticked lines come to. */
  total(priceOf: (line: Line) => number): number
  tick(id: Id): void
  tickAll(): void
  setQuantity(id: Id, quantity: number): void
  /** Changes a line on the phone only. */
  change(id: Id, edit: (line: Line) => Line): void
  /** Is over when the server has heard of every quantity; false if it hasn't taken one meanwhile. */
  whenSent(): Promise<boolean>
  /** Ticks and quantities that are still to be sent stay. */
  reload(): Promise<void>
  /** Set while the lines are unknown because the request was lost; `Screen` offers it. */
  retry: Again | undefined
}

/** A cart on the server, of which some lines are ticked to be ordered or deleted. */
export function useTickedCart<Line extends CartLine>(
  requests: CartRequests<Line>,
): TickedCart<Line> {
  const [ticked, setTicked] = useState<Id[]>([])
  // Quantities that the server has not taken yet.
  const [wanted, setWanted] = useState<Record<Id, number | undefined>>({})
  const newest = useRef<Record<Id, number>>({})
  const sent = useRef<Promise<unknown>>(Promise.resolve())
  const failures = useRef(0)

  const cart = useRecord(
    async () => {
      // Quantities that are still on their way would be read too early.
      await sent.current
      return requests.load()
    },
    {loading: false, refused: ({msg}) => toast.info(msg)},
  )
  const lines = (cart.data ?? []).map(line => ({
    ...line,
    checked: ticked.includes(line.id),
    quantity: wanted[line.id] ?? line.count,
  }))
  const isAllTicked = lines.length > 0 && lines.every(line => line.checked)

  const change: TickedCart<Line>['change'] = (id, edit) =>
    cart.change(held => held.map(line => (line.id === id ? edit(line) : line)))

  const sendCount = useAction(
    async (id: Id, count: number) => {
      try {
        await requests.setCount(id, count)
        change(id, line => ({...line, count}))
      } catch (error) {
        failures.current += 1
        // Only the answer may be lost. Nobody waits for the lines, which wait for what is being sent.
        if (!(error instanceof Refusal)) void cart.reload()
        throw error
      } finally {
        // A newer quantity stays: it is still to be sent.
        setWanted(now => (now[id] === count ? {...now, [id]: undefined} : now))
      }
    },
    {isAside: true},
  )

  return {
    lines,
    isEmpty: cart.data?.length === 0,
    isAllTicked,
    total: priceOf =>
      cartTotal(
        lines
          .filter(line => line.checked)
          .map(line => ({price: priceOf(line), count: line.quantity})),
      ),
    tick: id =>
      setTicked(ids => (ids.includes(id) ? ids.filter(each => each !== id) : [...ids, id])),
    tickAll: () => setTicked(isAllTicked ? [] : lines.map(line => line.id)),
    setQuantity(id, quantity) {
      setWanted(now => ({...now, [id]: quantity}))
      newest.current[id] = quantity
      // One after another, so that the server ends with what was asked last; others needn't go out.
      sent.current = sent.current.then(
        () => newest.current[id] === quantity && sendCount(id, quantity),
      )
    },
    async whenSent() {
      const before = failures.current
      await sent.current
      return failures.current === before
    },
    change,
    load: cart.load,
    reload: cart.reload,
    retry: cart.retry,
  }
}
