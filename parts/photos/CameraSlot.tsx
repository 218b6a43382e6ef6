import {readableSize} from '@/core/device/camera'
import {choose} from '@/core/dialogs'
import {PhotoSquare} from './PhotoSquare'
import {type PhotoOptions, usePhoto} from './usePhoto'

interface CameraSlotProps extends PhotoOptions {
  url: string | undefined
  onChange: (url: string) => void
  /** Opens the viewer. */
  onView: (url: string) => void
}

/** A square for a photo that proves where somebody stands: it comes from the camera alone. */
export function CameraSlot({
  url,
  onChange,
  onView,
  title = '上传图片',
  ...options
}: CameraSlotProps) {
  const takePhoto = usePhoto({size: readableSize, ...options, isCameraOnly: true})
  const press = async () => {
    const wish = await choose(title, url ? ['拍照', '查看大图'] : ['拍照'])
    if (wish === '拍照') await takePhoto(onChange)
    if (wish === '查看大图' && url) onView(url)
  }
  return <PhotoSquare url={url} label="上传图片" onPress={() => void press()} />
}
