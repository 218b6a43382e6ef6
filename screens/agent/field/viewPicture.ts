import type {ScreenProps} from '../../routes'

type Navigation = Pick<ScreenProps<'ImageViewer'>['navigation'], 'navigate'>

/** Opens the viewer with one picture. */
export const viewPicture =
  ({navigate}: Navigation) =>
  (url: string) =>
    navigate('ImageViewer', {images: [{url}], index: 0})
