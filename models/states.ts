import {create} from 'zustand'

/** The state of every model under its namespace. */
export const useStates = create<Record<string, object>>(() => ({}))

/** Lays a record over a model's state, one level deep. */
export const merge = (namespace: string, patch: object) =>
  useStates.setState(all => ({[namespace]: {...all[namespace], ...patch}}))
