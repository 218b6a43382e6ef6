import {useEffect, useEffectEvent, useRef} from 'react'
import {alert} from '@/core/dialogs'
import {readAfterAside} from '@/core/hold'
import {Refusal} from '@/core/reply'

type Id = number | string

interface CreationOptions<Form, Row> {
  /**
   * What the server holds, as far as what is made would be among it. Where a row changes instead, its
   * id says how it stands: a changed row is a new one then.
   */
  list: () => Promise<Row[]>
  /** Where others write there, too: whether a new row is what the form makes. */
  isMadeOf?: (row: Row, form: Form, before: Row[]) => boolean
  /**
   * What is being made, if a screen makes several things: when another one begins, the former is given
   * up. False as long as nothing is being made, as where a record is edited.
   */
  about?: string | number | boolean
  /**
   * Reads what there is when something begins: the press costs one round trip then. Only where
   * `isMadeOf` tells it from whatever else comes meanwhile.
   */
  readsAhead?: boolean
}

interface Made<Form> {
  id?: Id
  /** What it was made of: an earlier form than the one sent now, if only that one has arrived. */
  form: Form
}

/**
 * Makes something once. An answer can be lost though the server has acted: then, and before anything
 * is sent again, this looks for what wasn't there before the press. Found, it goes on as if the answer
 * had come; who has changed the form since is told that this isn't in it.
 *
 * So its page needn't load again after a lost answer, and keeps what was typed for the next press.
 */
export function useCreation<Form, Row extends {id: Id}>(
  send: (form: Form) => Promise<Id | void>,
  {list, isMadeOf = () => true, about = true, readsAhead}: CreationOptions<Form, Row>,
) {
  /** What there was when it began, where that is read ahead. */
  const known = useRef<Promise<Row[] | undefined>>(undefined)
  const unanswered = useRef<{form: Form; before: Row[]; list: () => Promise<Row[]>}>(undefined)
  const begun = useRef(about)

  const begin = useEffectEvent(async () => {
    if (about === false) return
    if (readsAhead) known.current = readAfterAside(list).catch(() => undefined)
    if (about !== begun.current) unanswered.current = undefined
    begun.current = about
    // Who closes a window and opens it again may not know that the former press has arrived.
    const earlier = await findUnanswered().catch(() => undefined)
    if (earlier) await alert('提示', '上次提交的内容已经收到，请核对。')
  })
  useEffect(() => void begin(), [about])

  /** It has been made: what is sent next is something new. */
  function finish(id: Id | void, form: Form): Made<Form> {
    known.current = undefined
    unanswered.current = undefined
    return {id: id ?? undefined, form}
  }

  async function findUnanswered(): Promise<Made<Form> | undefined> {
    if (!unanswered.current) return
    const {form, before, list: listThen} = unanswered.current
    const isNew = (row: Row) => before.every(({id}) => id !== row.id)
    const made = (await listThen()).find(row => isNew(row) && isMadeOf(row, form, before))
    return made && finish(made.id, form)
  }

  return async function create(form: Form): Promise<Made<Form>> {
    const earlier = await findUnanswered()
    if (earlier) {
      if (JSON.stringify(earlier.form) === JSON.stringify(form)) return {...earlier, form}
      await alert('提示', '上次提交的内容已经收到，之后的修改没有计入，请核对。')
      return earlier
    }
    unanswered.current = {form, before: (await known.current) ?? (await list()), list}
    try {
      return finish(await send(form), form)
    } catch (error) {
      if (error instanceof Refusal) {
        unanswered.current = undefined
        throw error
      }
      const made = await findUnanswered().catch(() => undefined)
      if (!made) throw error
      return made
    }
  }
}
