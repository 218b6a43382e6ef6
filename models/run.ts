import type {Callback, Model} from './model'
import {dispatch} from './store'

type Heard<Action> = Action extends Callback<infer Result> ? (result: Result) => void : never

type Given<Action> = Action extends {payload: infer Ask}
  ? [ask: Ask, callback?: Heard<Action>]
  : [ask?: undefined, callback?: Heard<Action>]

type Runs<Declared extends Pick<Model, 'state' | 'effects' | 'reducers'>> = {
  [Name in keyof Declared['effects']]: Declared['effects'][Name] extends (
    action: infer Action,
    ...rest: never[]
  ) => infer Result
    ? (...given: Given<Action>) => Result
    : never
} & {[Name in Declared['reducers'][number]]: (patch: Partial<Declared['state']>) => void}

/**
 * A model's effects and reducers as functions: `run(user).logout()`. An effect takes its payload and
 * gives the data of the server's reply, or throws as an operation does. A callback hears the reply
 * whatever its code, but nothing of a lost request.
 */
export const run = <Declared extends Pick<Model, 'namespace' | 'state' | 'effects' | 'reducers'>>({
  namespace,
}: Declared) =>
  new Proxy({} as Runs<Declared>, {
    get: (_, name) => (payload: unknown, callback: unknown) =>
      dispatch({type: `${namespace}/${String(name)}`, payload, callback} as never),
  })
