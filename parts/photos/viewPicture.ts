interface Screen {
  navigate(route: 'ImageViewer', params: {images: {url: string}[]; index: number}): void
}

const viewers = new WeakMap<Screen, (url: string) => void>()

/** Opens the viewer with one picture. A screen always gets the same function: memoised rows need it. */
export function viewPicture(navigation: Screen) {
  const view =
    viewers.get(navigation) ??
    ((url: string) => navigation.navigate('ImageViewer', {images: [{url}], index: 0}))
  viewers.set(navigation, view)
  return view
}
