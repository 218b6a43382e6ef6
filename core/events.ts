import {useEffect, useEffectEvent} from 'react'

/** What happens in one screen and matters to others. No event carries anything. */
export type EventName =
  // The user has read the privacy terms and agrees.
  | 'AgreePrivateLicense'
  // He had agreed when the app started, or has by now: outside services may be set up.
  | 'agree_private_license'
  | 'LoginSuccessEvent'
  // Another service place was chosen: the home tab loads its feed.
  | 'LocationChange'
  // That feed has come, or the place was left: the shops show what is sold there.
  | 'LocationChange2'
  // A customer's carts, for banquets and in the mall.
  | 'FeastCartChangeEvent'
  | 'MallCartChangeEvent'
  // The purchase lists of a store and of a cook.
  | 'ChangeMcFeastCart'
  | 'cook_feast_cart_modify_event'
  // A store's catalogue is to open over the workbench; the second also loads it anew.
  | 'ShowMcFeastModalEvent'
  | 'ShowMcFeastModalEventAndRefreshData'
  // Points were spent.
  | 'createIntegralOrder'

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
