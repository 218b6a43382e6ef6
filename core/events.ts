import {useEffect, useEffectEvent} from 'react'

/** What happens in one screen and matters to others. No event carries anything. */
export type EventName =
  | 'agree_private_license'
  | 'AgreePrivateLicense'
  | 'LoginSuccessEvent'
  | 'LocationChange'
  | 'LocationChange2'
  | 'FeastCartChangeEvent'
  | 'ChangeMcFeastCart'
  | 'ShowMcFeastModalEvent'
  | 'ShowMcFeastModalEventAndRefreshData'
  | 'cook_feast_cart_modify_event'
  | 'createIntegralOrder'
  | 'MallCartChangeEvent'

type Listener = () => void

const listeners = new Map<EventName, Set<Listener>>()

/** Calls `listener` on each `emit` until the returned function is called. */
export function listen(name: EventName, listener: Listener): () => void {
  const heard = listeners.get(name) ?? new Set()
  listeners.set(name, heard.add(listener))
  return () => void heard.delete(listener)
}

export function emit(name: EventName) {
  for (const listener of [...(listeners.get(name) ?? [])]) listener()
}

/** Listens as long as the component is mounted, always with its newest state. */
export function useEvent(name: EventName, listener: Listener) {
  const heard = useEffectEvent(listener)
  useEffect(() => listen(name, () => heard()), [name])
}
