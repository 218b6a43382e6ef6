import {confirm} from '@/core/dialogs'
import {accept, Refusal, replyTo} from '@/core/reply'
import {type Reloadable, useAction} from './useAction'
import type {Telling} from './useTelling'

type Id = number | string

interface Removal<Key> extends Telling {
  /** What the user is asked first. */
  ask?: Parameters<typeof confirm>[0]
  send: (id: Key) => Promise<unknown>
  /**
   * Follows once it has gone: a list is read in place. Without it a record loads anew, since it must not
   * go on showing what was deleted.
   */
  done?: (id: Key) => unknown
}

/**
 * Deletes a row of a list or a record, or several rows, once the user has agreed: he reads what is to
 * go.
 */
export function useRemoval<Key extends Id | Id[] = Id>(
  on: Reloadable,
  {ask = {title: '确认删除？', message: '', verb: '确认'}, send, done, ...telling}: Removal<Key>,
) {
  return useAction(
    async (id: Key, name?: string) => {
      const message = [ask.message, name].filter(Boolean).join('\n')
      if (!(await confirm({...ask, message}))) return false
      await remove(() => send(id))
      await (done ? done(id) : on.loadAnew?.())
    },
    {on, ...telling},
  )
}

/**
 * Deleting twice does no harm: after a lost answer the server is asked once more, and what it no
 * longer has is deleted.
 */
async function remove(send: () => Promise<unknown>) {
  try {
    await send()
  } catch (failure) {
    if (failure instanceof Refusal) throw failure
    const reply = await replyTo(send())
    if (!reply.msg.endsWith('不存在')) accept(reply)
  }
}
