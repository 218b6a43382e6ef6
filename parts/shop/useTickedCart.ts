import {useState} from 'react'
import type {Id} from '@/api/common'
import type {Again} from '@/components/Retry'
import type {Reloadable} from '@/components/useAction'
import {useAside} from '@/components/useAside'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {readAfterAside} from '@/core/hold'
import {cartTotal} from '@/core/money'

export interface CartLine {
  id: Id
  count: number
}

export type Ticked<Line> = Line & {checked: boolean}

/** What the cart asks of the server. A refusal or a lost request is thrown. */
interface CartRequests<Line> {
  load: () => Promise<Line[]>
  setCount: (id: Id, count: number) => Promise<void>
}

export interface TickedCart<Line> extends Reloadable {
  lines: Ticked<Line>[]
  /** It has loaded and holds nothing. */
  isEmpty: boolean
  isAllTicked: boolean
  /** What the ticked lines come to. */
  total(priceOf: (line: Line) => number): number
  tick(id: Id): void
  tickAll(): void
  setCount(line: Line, count: number): void
  /** Changes a line on the phone only. */
  change(id: Id, edit: (line: Line) => Line): void
  /** Ticks stay. */
  loadAnew(): Promise<void>
  /** Set while the lines are unknown because the request was lost; `Screen` offers it. */
  retry: Again | undefined
}

/** A cart on the server, of which some lines are ticked to be ordered or deleted. */
export function useTickedCart<Line extends CartLine>(
  requests: CartRequests<Line>,
): TickedCart<Line> {
  const [ticked, setTicked] = useState<Id[]>([])
  // Quantities may still be on their way from when the cart was open before.
  const load = () => readAfterAside(requests.load)
  const cart = useRecord(load, {loading: false, refused: ({msg}) => toast.info(msg)})
  const lines = (cart.data ?? []).map(line => ({...line, checked: ticked.includes(line.id)}))
  const isAllTicked = lines.length > 0 && lines.every(line => line.checked)

  const change: TickedCart<Line>['change'] = (id, edit) =>
    cart.change(held => held.map(line => (line.id === id ? edit(line) : line)))

  const setCount = useAside<number>({
    on: cart,
    send: requests.setCount,
    show: (id, count) => change(id, line => ({...line, count})),
  })

  return {
    lines,
    isEmpty: cart.data?.length === 0,
    isAllTicked,
    total: priceOf =>
      cartTotal(
        lines.filter(line => line.checked).map(line => ({price: priceOf(line), count: line.count})),
      ),
    tick: id =>
      setTicked(ids => (ids.includes(id) ? ids.filter(each => each !== id) : [...ids, id])),
    tickAll: () => setTicked(isAllTicked ? [] : lines.map(line => line.id)),
    setCount: (line, count) => void setCount(line.id, count, line.count),
    change,
    loadInPlace: cart.loadInPlace,
    loadAnew: cart.loadAnew,
    retry: cart.retry,
  }
}
