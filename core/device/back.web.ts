const listeners: (() => boolean)[] = []

/** A keyboard's Escape stands for Android's Back; the browser's own Back is the navigator's. */
export function listenToBack(handle: () => boolean): () => void {
  listeners.unshift(handle)
  return () => void listeners.splice(listeners.indexOf(handle), 1)
}

// On release, as the windows over the screens hear it, which keep it to themselves.
addEventListener('keyup', ({key}) => {
  if (key === 'Escape') listeners.some(handle => handle())
})
