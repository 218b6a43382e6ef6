import {useCallback} from 'react'

interface Navigation {
  navigate: (route: 'ImageViewer', params: {images: {url: string}[]; index: number}) => void
}

/** Opens the viewer with one picture; stays the same function, as memoised rows need it. */
export const usePictureViewer = (navigation: Navigation) =>
  useCallback(
    (url: string) => navigation.navigate('ImageViewer', {images: [{url}], index: 0}),
    [navigation],
  )
