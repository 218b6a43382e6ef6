import {useRef} from 'react'
import {common, type UploadedImage} from '@/api/common'
import {type Held, useAction} from '@/components/useAction'
import {getPhoto, type PhotoSize} from '@/core/device/camera'
import {fileForm} from '@/core/device/fileForm'
import {choose} from '@/core/dialogs'
import {mayUse} from '@/core/permissions'
import {accept, type Envelope} from '@/core/reply'

export interface PhotoOptions {
  /** Over the ways to get a photo. */
  title?: string
  /** Nothing is taken from the album, so there is nothing to choose. */
  isCameraOnly?: true
  size?: PhotoSize
  /** The operation that takes the picture, where it isn't the common one. */
  send?: (form: FormData) => Promise<Envelope<UploadedImage>>
  /** What the loading toast says; false: none. */
  loading?: string | false
  /** What the photo is for: it isn't sent while the photo is still under way. */
  on?: Held
}

/** The server keeps every picture under a fresh name; it wants this one to come in. */
const sentAs = {name: 'EDA51A06D567.jpg', type: 'application/octet-stream'}

/**
 * Asks for a photo, uploads it and hands its address on. Nothing happens while another one is
 * under way, and when the user takes none.
 */
export function usePhoto(options: PhotoOptions = {}) {
  const {title = '上传图片', isCameraOnly, size = 'crop', send, ...rest} = options
  const isBusy = useRef(false)
  const deliver = useRef((_url: string) => {})
  const upload = useAction(async (uri: string) => {
    const form = await fileForm({uri, ...sentAs})
    const url = accept(await (send ?? common.uploadImg)(form))?.imgUrl
    if (url) deliver.current(url)
  }, rest)
  return async (onUploaded: (url: string) => void) => {
    if (isBusy.current) return
    isBusy.current = true
    deliver.current = onUploaded
    try {
      const way = isCameraOnly ? '拍照' : await choose(title, ['拍照', '从相册选择'])
      if (!way) return
      const source = way === '拍照' ? 'camera' : 'album'
      const photo = (await mayUse(source)) && (await getPhoto(source, size))
      if (photo) await upload(photo.uri)
    } finally {
      isBusy.current = false
    }
  }
}
