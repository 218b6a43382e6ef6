import {handleBack} from '../back'

/** A keyboard's Escape and the browser's own Back stand for Android's Back. */
export function hearBackKey(): () => void {
  const hear = ({key}: KeyboardEvent) => void (key === 'Escape' && handleBack())
  addEventListener('keyup', hear)
  return () => removeEventListener('keyup', hear)
}

/** How many steps back the page's address promises: `/?2` two, `/` none. */
const promised = () => Number(location.search.slice(1)) || 0

/**
 * Gives the browser as many steps back as the app has, so that its Back does in the app what
 * Android's does and leaves the page only from the start. Returns what must be called whenever the
 * app's steps have changed.
 */
export function leadBrowserBack(steps: () => number, goBack: () => void): () => void {
  let turning: ReturnType<typeof setTimeout> | undefined

  /** Moves along the browser's entries. It gets there later, or not at all in a page's own frame. */
  function turn(distance: number) {
    history.go(distance)
    turning = setTimeout(arrive, 300)
  }
  function arrive() {
    clearTimeout(turning)
    turning = undefined
    follow()
  }
  function follow() {
    if (turning !== undefined) return
    const surplus = promised() - steps()
    if (surplus > 0) turn(-surplus)
    for (let step = promised(); step < steps(); step += 1) {
      history.pushState(null, '', `/?${step + 1}`)
    }
  }

  addEventListener('popstate', () => {
    if (turning !== undefined) return arrive()
    const start = steps()
    for (let step = promised(); step < start; step += 1) if (!handleBack()) goBack()
    // If a screen has refused to close, the browser returns to the entry that fits; it also does
    // after Forward.
    if (steps() !== promised()) turn(steps() - promised())
  })
  // A reload starts the app anew, whatever the address says.
  history.replaceState(null, '', '/')
  return follow
}
