import {useCallback} from 'react'
import type {ScreenProps} from '../routes'

type Navigation = Pick<ScreenProps<'ImageViewer'>['navigation'], 'navigate'>

/** Opens the viewer with one picture; stays the same function, as memoised rows need it. */
export const usePictureViewer = (navigation: Navigation) =>
  useCallback(
    (url: string) => navigation.navigate('ImageViewer', {images: [{url}], index: 0}),
    [navigation],
  )
