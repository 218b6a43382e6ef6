import type {UploadedImage} from '@/api/common'
import {need} from '../requests'
import {newId, share, type World} from '../world'

interface Upload {
  type: string
  body: Uint8Array
}

/** The pictures that people have sent, by the name under which they are served. */
export const uploads = share(() => new Map<string, Upload>())

/** Every picture comes under the same file name, so each is kept under a fresh one. */
export async function keepPicture(world: World, file: File | undefined): Promise<UploadedImage> {
  const {type, name} = need(file, 'file')
  const isNamed = /\.(png|jpe?g|webp|gif)$/i.test(name)
  const key = `uploads/${newId()}${isNamed ? name.slice(name.lastIndexOf('.')) : '.jpg'}`
  const isPicture = type.startsWith('image/')
  uploads(world).set(key, {
    type: isPicture ? type : 'image/jpeg',
    body: new Uint8Array(await file!.arrayBuffer()),
  })
  return {imgUrl: `/pictures/${key}`}
}
