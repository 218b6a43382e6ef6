import {useRef} from 'react'
import {common} from '@/api/common'
import {useAction} from '@/components/useAction'
import {fitPhoto, getPhoto, type PhotoSize, type TakenPhoto} from '@/core/device/camera'
import {fileForm} from '@/core/device/fileForm'
import {choose} from '@/core/dialogs'
import {mayUse} from '@/core/permissions'
import {Lost} from '@/core/reply'

export interface PhotoOptions {
  /** Over the ways to get a photo. */
  title?: string
  /** Nothing is taken from the album, so there is nothing to choose. */
  isCameraOnly?: true
  size?: PhotoSize
  /** What the loading toast says; false: none. */
  loading?: string | false
}

/** The server keeps every picture under a fresh name; it wants this one to come in. */
const sentAs = {name: 'EDA51A06D567.jpg', type: 'application/octet-stream'}

/** Asks for a photo, uploads it and hands its address on; nothing happens when the user takes none. */
export function usePhoto({
  title = '上传图片',
  isCameraOnly,
  size = 'crop',
  loading,
}: PhotoOptions = {}) {
  const isAsking = useRef(false)
  const upload = useAction(
    async (photo: TakenPhoto, onUploaded: (url: string) => void) => {
      const {uri} = await fitPhoto(photo, size)
      const form = await fileForm({uri, ...sentAs})
      const url = (await common.uploadImg(form))?.imgUrl
      if (!url) throw new Lost('The reply names no picture')
      onUploaded(url)
    },
    {loading},
  )
  return async (onUploaded: (url: string) => void) => {
    if (isAsking.current) return
    isAsking.current = true
    const photo = await askForPhoto().finally(() => (isAsking.current = false))
    if (photo) await upload(photo, onUploaded)
  }

  async function askForPhoto() {
    const way = isCameraOnly ? '拍照' : await choose(title, ['拍照', '从相册选择'])
    if (!way) return undefined
    const source = way === '拍照' ? 'camera' : 'album'
    return (await mayUse(source)) ? getPhoto(source, size) : undefined
  }
}
