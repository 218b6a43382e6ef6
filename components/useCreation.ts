import {useRef} from 'react'
import {Refusal} from '@/core/reply'

type Id = number | string

interface CreationOptions<Form, Row> {
  /** What the server holds, as far as what the form makes would be among it. */
  list: (form: Form) => Promise<Row[]>
  /** Whether that is what the form makes. `before` is how the same row stood then, if it did. */
  isMadeOf: (row: Row, form: Form, before: Row | undefined) => boolean
  /** Brings what an older form has made up to what the form says by now. */
  update?: (id: Id, form: Form) => Promise<unknown>
}

interface Attempt<Form, Row> {
  form: Form
  before: Row[]
}

/**
 * Makes something once. An answer can be lost though the server has acted: then, and before anything
 * is sent again, this looks for what wasn't there before and equals the form that was sent. Found, it
 * goes on as if the answer had come. Gives the new record's id where the server tells it.
 */
export function useCreation<Form, Row extends {id: Id}>(
  send: (form: Form) => Promise<Id | void>,
  {list, isMadeOf, update}: CreationOptions<Form, Row>,
) {
  const prepared = useRef<Promise<Row[] | undefined>>(undefined)
  const lost = useRef<Attempt<Form, Row>>(undefined)

  /** What an attempt has made after all. */
  async function find({form, before}: Attempt<Form, Row>): Promise<Id | undefined> {
    const rows = await list(form)
    return rows.find(row => {
      const former = before.find(({id}) => id === row.id)
      return JSON.stringify(former) !== JSON.stringify(row) && isMadeOf(row, form, former)
    })?.id
  }
  function finish(id: Id | void) {
    lost.current = undefined
    return id ?? undefined
  }

  return {
    /** Looks at what there is while the user is still filling in the form, which saves time later. */
    prepare(form: Form) {
      prepared.current = list(form).catch(() => undefined)
    },
    async create(form: Form): Promise<Id | undefined> {
      const earlier = lost.current
      if (earlier) {
        const id = await find(earlier)
        if (id !== undefined) {
          if (JSON.stringify(earlier.form) !== JSON.stringify(form)) await update?.(id, form)
          return finish(id)
        }
      }
      const attempt = {form, before: (await prepared.current) ?? (await list(form))}
      prepared.current = undefined
      lost.current = attempt
      try {
        return finish(await send(form))
      } catch (error) {
        const isRefused = error instanceof Refusal
        // "That exists already" may be about what the earlier attempt has made.
        const doubtful = isRefused ? earlier : attempt
        const id = doubtful && (await find(doubtful).catch(() => undefined))
        if (id !== undefined) return finish(id)
        if (isRefused) lost.current = undefined
        throw error
      }
    },
  }
}
