import {useRef} from 'react'
import {Refusal} from '@/core/reply'

type Id = number | string

interface CreationOptions<Form, Row> {
  /** What the server holds, as far as what the form makes would be among it. */
  list: (form: Form) => Promise<Row[]>
  /** Whether that is what the form makes. `before` is how the same row stood then, if it did. */
  isMadeOf: (row: Row, form: Form, before: Row | undefined) => boolean
  /** Brings what an older form has made up to what the form says by now. Without it that is sent, too. */
  update?: (id: Id, form: Form, before: Row | undefined) => Promise<unknown>
  /** Where nothing can be changed: takes back what an older form has made, before this one is sent. */
  undo?: (id: Id) => Promise<unknown>
  /** Where one screen makes several things: what a form is about. It changes nothing about others. */
  about?: (form: Form) => string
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
  {list, isMadeOf, update, undo, about = () => ''}: CreationOptions<Form, Row>,
) {
  const prepared = useRef<Promise<Row[] | undefined>>(undefined)
  const lost = useRef(new Map<string, Attempt<Form, Row>>())

  /** What an attempt has made after all. */
  async function find({form, before}: Attempt<Form, Row>) {
    for (const row of await list(form)) {
      const former = before.find(({id}) => id === row.id)
      const isNew = JSON.stringify(former) !== JSON.stringify(row)
      if (isNew && isMadeOf(row, form, former)) return {id: row.id, before: former}
    }
  }

  return {
    /** Looks at what there is while the user is still filling in the form, which saves time later. */
    prepare(form: Form) {
      prepared.current = list(form).catch(() => undefined)
    },
    async create(form: Form): Promise<Id | undefined> {
      const subject = about(form)
      const finish = (id: Id | void) => {
        lost.current.delete(subject)
        // What has been looked at meanwhile may still lack this.
        prepared.current = undefined
        return id ?? undefined
      }
      let earlier = lost.current.get(subject)
      const made = earlier && (await find(earlier))
      if (made) {
        const isSame = JSON.stringify(earlier?.form) === JSON.stringify(form)
        if (!isSame) await (update ?? undo)?.(made.id, form, made.before)
        if (isSame || update) return finish(made.id)
        earlier = undefined
      }
      const attempt = {form, before: (await prepared.current) ?? (await list(form))}
      prepared.current = undefined
      lost.current.set(subject, attempt)
      try {
        return finish(await send(form))
      } catch (error) {
        const isRefused = error instanceof Refusal
        // "That exists already" may be about what the earlier attempt has made.
        const doubtful = isRefused ? earlier : attempt
        const found = doubtful && (await find(doubtful).catch(() => undefined))
        if (found) return finish(found.id)
        if (isRefused) lost.current.delete(subject)
        throw error
      }
    },
  }
}
