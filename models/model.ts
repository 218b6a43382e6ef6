import type {Operation} from '@/api/operation'
import {type Envelope, replyTo} from '@/core/reply'

/**
 * A named part of the app's shared state with the requests that belong to it. An effect gets the
 * dispatched action and may merge records into its own model's state; it reads no state.
 */
export interface Model<Name extends string = string, State extends object = object> {
  namespace: Name
  state: State
  /** What of it belongs to who is signed in: whoever logs in next starts without. */
  personal?: readonly string[]
  // Each effect takes an action of its own shape.
  effects: Record<string, Effect<any, unknown, State>>
  /** The one reducer merges an action's payload into the state, one level deep. */
  reducers: readonly string[]
}

export type Save<State> = (patch: Partial<State>) => void

export type Effect<Action, Result, State = object> = (
  action: Action,
  save: Save<State>,
) => Promise<Result>

/** A model as it is declared: what it leaves out is empty, its reducer is `save`. */
export function model<
  const Name extends string,
  Effects extends Record<string, Effect<any, unknown, State>>,
  State extends object = object,
  const Reducer extends string = 'save',
>(declared: {
  namespace: Name
  state?: State
  personal?: readonly (keyof State & string)[]
  effects: Effects
  reducers?: readonly Reducer[]
}) {
  return {
    state: {} as State,
    reducers: ['save'] as unknown as readonly Reducer[],
    ...declared,
  }
}

/** `callback` hears the server's reply, whatever its code; a lost request never reaches it. */
export interface Callback<Result> {
  callback?: (result: Result) => void
}

export function callBack<Result>({callback}: Callback<Result>, result: Result): Result {
  if (typeof callback === 'function') callback(result)
  return result
}

/**
 * Gives the data that was asked for, or throws. `hear` gets the server's reply, whatever its code, but
 * nothing of a lost request.
 */
export async function answer<Data>(
  hear: ((reply: Envelope<Data>) => void) | undefined,
  asked: Promise<Data>,
): Promise<Data> {
  if (typeof hear === 'function') hear(await replyTo(asked))
  return asked
}

/** The keys of a request with what goes out for those that the payload lacks. */
type Defaults<Ask> = {[Key in keyof Ask]: Ask[Key] | '' | undefined}

/**
 * Sends exactly the keys of `defaults`, each from the payload or else as it stands there. A
 * default of `undefined` leaves a missing key out. The payload takes no other keys.
 */
export const sendKeys =
  <Ask extends object, Data, Sent extends keyof Ask>(
    operation: Operation<Ask, Data>,
    defaults: Defaults<Ask> & Record<Sent, unknown>,
  ) =>
  async (action: {payload: Partial<Pick<Ask, Sent>>} & Callback<Envelope<Data>>) => {
    const {payload} = action
    const keys = Object.keys(defaults) as Sent[]
    const valueOf = (key: Sent) => (payload[key] === undefined ? defaults[key] : payload[key])
    const ask = Object.fromEntries(keys.map(key => [key, valueOf(key)]))
    return answer(action.callback, operation(ask as Ask))
  }

/** Sends the payload as it is. */
export const sendPayload =
  <Ask, Data>(operation: Operation<Ask, Data>) =>
  async (action: {payload: Ask} & Callback<Envelope<Data>>) =>
    answer(action.callback, operation(action.payload))

/** Sends nothing: the operation takes no arguments. */
export const sendNothing =
  <Data>(operation: Operation<void, Data>) =>
  async (action: Callback<Envelope<Data>>) =>
    answer(action.callback, operation())

/** The other form of an action: the request lies in `params`, the result goes to `resolve`. */
export interface Resolving<Params, Result> {
  payload: {params: Params; resolve?: (result: Result) => void}
}

export function resolveWith<Result>(
  {payload}: {payload?: {resolve?: (result: Result) => void}},
  result: Result,
): Result {
  payload?.resolve?.(result)
  return result
}

/** Sends the payload's `file`, a multipart body, as the whole request. */
export const sendFile =
  <Data>(operation: Operation<FormData, Data>) =>
  async (action: {payload: {file: FormData}} & Callback<Envelope<Data>>) =>
    answer(action.callback, operation(action.payload.file))
