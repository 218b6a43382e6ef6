import {confirm} from '@/core/dialogs'
import {accept, Code, type Envelope} from '@/core/reply'
import {type Reloadable, useAction} from './useAction'
import type {Telling} from './useTelling'

type Id = number | string

interface Removal<Key> extends Telling {
  /** What the user is asked first. */
  ask?: Parameters<typeof confirm>[0]
  send: (id: Key) => Promise<Envelope>
  /** Asks the server whether it still has that. Without it, `on` is the page or the list of that. */
  isThere?: (id: Key) => Promise<boolean>
  /** Follows once it has gone; without it its page closes, or its list loads again. */
  done?: (id: Key) => unknown
}

/**
 * Deletes a row of a list or a record, or several rows, once the user has agreed: he reads what is to
 * go. An answer can be lost though the server has acted, and who asks again is refused since there is
 * nothing left. So after a failure this looks, and what has gone has been deleted.
 */
export function useRemoval<Key extends Id | Id[] = Id>(
  on: Reloadable,
  {ask = {title: '确认删除？', message: '', verb: '确认'}, send, done, ...options}: Removal<Key>,
) {
  const {isThere = on.isThere ?? isRowOf(on), ...telling} = options
  return useAction(
    async (id: Key, name?: string) => {
      const message = [ask.message, name].filter(Boolean).join('\n')
      if (!(await confirm({...ask, message}))) return false
      try {
        accept(await send(id))
      } catch (error) {
        if (await isThere(id).catch(() => true)) throw error
      }
      if (done) await done(id)
      else await (on.leave ?? on.reload)?.()
    },
    {on, ...telling},
  )
}

const isRowOf = (list: Reloadable) => async (id: Id | Id[]) => {
  const rows = await list.load?.()
  return !Array.isArray(rows) || rows.some(row => [id].flat().includes(row.id))
}

/** Whether the server still has the record that it was asked for: it refuses one that has gone. */
export const isKnown = ({code}: Envelope) => code !== Code.failed
