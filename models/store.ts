import {useShallow} from 'zustand/react/shallow'
import {Lost, Refusal} from '@/core/reply'
import type {Model} from './model'
import {modelRegister, type models} from './modelRegister'
import {merge, setUp, useStates} from './states'

type Models = (typeof models)[number]

type Merged<Union> = (Union extends unknown ? (part: Union) => void : never) extends (
  all: infer All,
) => void
  ? All
  : never

/** What each action type takes and gives: "user/logout" reaches an effect, "addr/save" a reducer. */
type Actions = Merged<Models extends infer M ? ActionsOf<M> : never>
type ActionsOf<M> = M extends {
  namespace: infer Name extends string
  state: infer State
  effects: infer Effects
  reducers: readonly (infer Reducer extends string)[]
}
  ? {
      [Key in keyof Effects & string as `${Name}/${Key}`]: Effects[Key] extends (
        action: infer Action,
        ...rest: never[]
      ) => infer Result
        ? {takes: Action; gives: Result}
        : never
    } & {[Key in Reducer as `${Name}/${Key}`]: {takes: {payload: Partial<State>}; gives: void}}
  : never

export type ActionType = keyof Actions
export type States = {[M in Models as M['namespace']]: M['state']}

const registered = new Map<string, Model>()

modelRegister({
  register(model) {
    registered.set(model.namespace, model)
    setUp(model)
  },
})

/**
 * Runs the effect or reducer that an action's type names and returns what it gives. The promise of
 * an effect fails when its request is refused or lost. Whoever waits for a callback instead hears of
 * a refusal there and of a loss nothing, and the failure ends there.
 */
export function dispatch<Type extends ActionType>(
  action: {type: Type} & Actions[Type]['takes'],
): Actions[Type]['gives'] {
  const [namespace, name] = (action.type as string).split('/') as [string, string]
  const model = registered.get(namespace)
  const save = (patch: object) => merge(namespace, patch)

  if (model?.reducers.includes(name)) {
    return save((action as unknown as {payload: object}).payload) as Actions[Type]['gives']
  }
  const running = model?.effects[name]?.(action, save)
  running?.catch(error => {
    if (!(error instanceof Lost || error instanceof Refusal)) throw error
  })
  return running as Actions[Type]['gives']
}

/** A model's state; the component redraws when it, or the chosen part of it, changes. */
export function useModel<Name extends keyof States, Part = States[Name]>(
  name: Name,
  choose: (state: States[Name]) => Part = state => state as unknown as Part,
): Part {
  return useStates(useShallow(all => choose(all[name] as States[Name])))
}

/** A model's state at this moment, for code that draws nothing. */
export const stateOf = <Name extends keyof States>(name: Name) =>
  useStates.getState()[name] as States[Name]
