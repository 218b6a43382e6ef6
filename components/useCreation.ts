import {useEffect, useEffectEvent, useRef} from 'react'
import {Refusal} from '@/core/reply'

type Id = number | string

interface CreationOptions<Form, Row> {
  /** What the server holds, as far as what is made would be among it. */
  list: () => Promise<Row[]>
  /** Whether a row that wasn't there before is what the form makes. */
  isMadeOf?: (row: Row, form: Form) => boolean
  /** For forms that change a row instead: whether it has become what the form makes of it. */
  isChangedTo?: (row: Row, form: Form, before: Row) => boolean
  /**
   * Changes the record that an older form has made to what the form says by now. Without it the new
   * form makes a second record.
   */
  update?: (id: Id, form: Form, before: Row | undefined) => Promise<unknown>
  /** Where nothing can be changed: takes back what an older form has made, before this one is sent. */
  undo?: (id: Id) => Promise<unknown>
  /**
   * What is being made, if a screen makes several things: when it changes, something new begins.
   * False as long as nothing is being made, as where a record is edited.
   */
  about?: string | number | boolean
  /** What `list` takes from the form: it is read again when that changes. */
  among?: unknown[]
}

interface Attempt<Form, Row> {
  form: Form
  before: Row[]
  list: () => Promise<Row[]>
  /** The record that it has made, once `update` was sent for it: which form it says now is unknown. */
  made?: Id
}

/**
 * Makes something once. An answer can be lost though the server has acted: then, and before anything
 * is sent again, this looks for what wasn't there before and equals the form that was sent. Found, it
 * goes on as if the answer had come. What is there it reads while the user fills in the form, so that
 * his press costs one round trip.
 */
export function useCreation<Form, Row extends {id: Id}>(
  send: (form: Form) => Promise<Id | void>,
  options: CreationOptions<Form, Row>,
) {
  const {list, isMadeOf, isChangedTo, update, undo, about = true, among} = options
  const known = useRef<Promise<Row[] | undefined>>(undefined)
  const lost = useRef<Attempt<Form, Row>>(undefined)

  /** Reads what there is, for the next thing that is made. */
  const look = () => {
    known.current = list().catch(() => undefined)
  }
  const lookNow = useEffectEvent(look)
  const narrowed = JSON.stringify(among)
  useEffect(() => void (lost.current = undefined), [about])
  useEffect(() => {
    if (about !== false) lookNow()
  }, [about, narrowed])

  /** Looks for what an attempt has made although its answer was lost. */
  async function find({form, before, list: listThen, made}: Attempt<Form, Row>) {
    for (const row of await listThen()) {
      const former = before.find(({id}) => id === row.id)
      const isIt = former ? isChangedTo?.(row, form, former) : isMadeOf?.(row, form)
      if (isIt || row.id === made) return {row, before: former}
    }
  }

  async function create(form: Form): Promise<Id | undefined> {
    const finish = (id: Id | void) => {
      lost.current = undefined
      return id ?? undefined
    }
    const earlier = lost.current
    const made = earlier && (await find(earlier))
    if (made) {
      const isSame = !earlier.made && JSON.stringify(earlier.form) === JSON.stringify(form)
      if (update && !isSame) earlier.made = made.row.id
      if (!isSame) await (update ?? undo)?.(made.row.id, form, made.before)
      if (isSame || update) return finish(made.row.id)
    }
    const there = (await known.current) ?? earlier?.before ?? (await list())
    // What the earlier form has made must not pass for what this one makes.
    const before = made ? [made.row, ...there] : there
    const attempt = {form, before, list}
    known.current = undefined
    lost.current = attempt
    try {
      return finish(await send(form))
    } catch (error) {
      const isRefused = error instanceof Refusal
      // "That exists already" may be about what the earlier attempt has made.
      const doubtful = isRefused ? !made && earlier : attempt
      const found = doubtful && (await find(doubtful).catch(() => undefined))
      if (found) return finish(found.row.id)
      if (isRefused) lost.current = undefined
      throw error
    }
  }

  /** Says once what has been made though its answer was lost: for screens that show what it used up. */
  async function findLost(): Promise<Id | undefined> {
    const made = lost.current && (await find(lost.current))
    if (made) lost.current = undefined
    return made?.row.id
  }
  return {create, look, findLost}
}
