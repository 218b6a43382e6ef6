import {create} from 'zustand'
import type {Model} from './model'

/** The state of every model under its namespace. */
export const useStates = create<Record<string, object>>(() => ({}))

/** Lays a record over a model's state, one level deep. */
export const merge = (namespace: string, patch: object) =>
  useStates.setState(all => ({[namespace]: {...all[namespace], ...patch}}))

/** The personal part of each model's state, as it starts. */
const untouched = new Map<string, object>()

export function setUp({namespace, state, personal = []}: Model) {
  useStates.setState({[namespace]: state})
  const start = Object.entries(state).filter(([key]) => personal.includes(key))
  untouched.set(namespace, Object.fromEntries(start))
}

/** Empties what the models hold of one user, before another one sees it. */
export const forgetUser = () => untouched.forEach((start, namespace) => merge(namespace, start))
