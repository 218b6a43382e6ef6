import {useRef} from 'react'
import {holdApp, runAside, waitForAside} from '@/core/hold'
import {loadAgain, type Reloadable} from './useAction'
import {type Outcome, type Telling, useTelling} from './useTelling'

type Id = number | string

interface AsideOptions<Value> extends Omit<Telling, 'loading'> {
  send: (id: Id, value: Value) => Promise<unknown>
  /** Puts a value into its row on the screen. */
  show: (id: Id, value: Value) => void
  /** What the rows belong to: after a failure it loads again. */
  on: Reloadable
}

interface Row<Value> {
  /** What the user has asked for last. */
  asked: Value
  /** What the server has taken last. */
  taken: Value
}

/**
 * For what the user changes row after row without waiting: a cart's quantities, locks. A row shows at
 * once what was asked. The server hears of its changes one after the other, and of those that came
 * while it was answering only the last. Actions begin when all has been answered.
 */
export function useAside<Value>({send, show, on, ...telling}: AsideOptions<Value>) {
  const rows = useRef(new Map<Id, Row<Value>>())
  const attempt = useTelling({...telling, loading: false, isForAll: true})

  async function sendAll(id: Id, row: Row<Value>): Promise<Outcome> {
    let isInDoubt = false
    for (;;) {
      const {asked} = row
      const answer = await attempt(() => send(id, asked))
      if (answer === 'done') row.taken = asked
      // A refusal leaves the row as an earlier change has made it, whose answer may have been lost.
      isInDoubt = answer === 'lost' || (isInDoubt && answer === 'refused')
      if (row.asked !== asked) continue
      rows.current.delete(id)
      const outcome = isInDoubt ? 'lost' : answer
      // Also after a success: what has been loaded meanwhile may be older.
      if (outcome !== 'lost') show(id, row.taken)
      return outcome
    }
  }

  return async (id: Id, asked: Value, taken: Value) => {
    show(id, asked)
    const earlier = rows.current.get(id)
    if (earlier) {
      earlier.asked = asked
      return
    }
    const row = {asked, taken}
    rows.current.set(id, row)
    const outcome = await runAside(sendAll(id, row))
    if (outcome === 'done') return
    const letGo = holdApp()
    try {
      // What is still on its way would be read too early.
      await waitForAside()
      await loadAgain(on, outcome)
    } finally {
      letGo()
    }
  }
}
