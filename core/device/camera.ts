import {ImageManipulator, SaveFormat} from 'expo-image-manipulator'
import * as ImagePicker from 'expo-image-picker'

export interface Photo {
  uri: string
  name: string
  type: string
}

export interface TakenPhoto extends Photo {
  width: number
  height: number
}

export type PhotoSource = 'camera' | 'album'

/**
 * "crop": a square of 800 chosen by the user; a number: at most so wide and high; "light": whole,
 * but quick to send.
 */
export type PhotoSize = 'crop' | number | 'light'

const cropped = 800
/** Everything on a receipt can be read, and a slow line takes it in a few seconds. */
export const readableSize = 1600

/** Takes or picks one picture; undefined when the user changed their mind. */
export async function getPhoto(
  source: PhotoSource,
  size: PhotoSize,
): Promise<TakenPhoto | undefined> {
  const open =
    source === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync
  const {assets} = await open({
    mediaTypes: 'images',
    allowsEditing: size === 'crop',
    aspect: [1, 1],
    // An iPhone's own format shows on no other phone.
    preferredAssetRepresentationMode:
      ImagePicker.UIImagePickerPreferredAssetRepresentationMode.Compatible,
  })
  const picked = assets?.[0]
  if (!picked) return undefined
  const {uri, width, height, fileName, mimeType} = picked
  const name = fileName ?? uri.split('/').pop()!
  return {uri, name, type: mimeType ?? 'image/jpeg', width, height}
}

/** Gives a picture the size in which it is sent, which takes a slow phone a moment. */
export async function fitPhoto(photo: TakenPhoto, size: PhotoSize): Promise<Photo> {
  const {uri, name, width, height} = photo
  const context = ImageManipulator.manipulate(uri)
  if (size === 'crop') {
    // A browser has no cropping screen: the middle of the picture is taken.
    const side = Math.min(width, height)
    const square = {
      originX: (width - side) / 2,
      originY: (height - side) / 2,
      width: side,
      height: side,
    }
    context.crop(square).resize({width: cropped, height: cropped})
  } else if (size !== 'light' && Math.max(width, height) > size) {
    context.resize(width > height ? {width: size} : {height: size})
  }
  const image = await context.renderAsync()
  const compress = size === 'light' ? 0.2 : 0.8
  const saved = await image.saveAsync({format: SaveFormat.JPEG, compress})
  return {uri: saved.uri, name, type: 'image/jpeg'}
}
