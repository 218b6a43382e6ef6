import {isAppHeld} from './hold'

/** Who hears Back first: what lies over all screens, a window of the screen, the screen itself. */
export const BackOrder = {overScreens: 0, window: 1, screen: 2} as const

interface Listener {
  order: (typeof BackOrder)[keyof typeof BackOrder]
  handle: () => boolean
}

let listeners: readonly Listener[] = []
let tell = () => {}

function change(next: readonly Listener[]) {
  listeners = next
  tell()
}

/**
 * Hears the phone's Back until the returned function is called. A listener that returns true has
 * handled it: the others are not called, and the navigator doesn't go back.
 */
export function listenToBack(order: Listener['order'], handle: () => boolean): () => void {
  const listener = {order, handle}
  change([listener, ...listeners].sort((a, b) => a.order - b.order))
  return () => change(listeners.filter(each => each !== listener))
}

/** Back was pressed; false when nobody has done anything. */
export const handleBack = () => isAppHeld() || listeners.some(({handle}) => handle())

export const isWindowOpen = () => listeners.some(({order}) => order !== BackOrder.screen)

/** Calls back whenever a window may have opened or closed. */
export const watchWindows = (listener: () => void) => void (tell = listener)
