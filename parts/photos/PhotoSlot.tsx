import type {StyleProp, ViewStyle} from 'react-native'
import {choose} from '@/core/dialogs'
import {PhotoSquare} from './PhotoSquare'
import {type PhotoOptions, usePhoto} from './usePhoto'

interface PhotoSlotProps extends PhotoOptions {
  /** The address of the photo that it holds. */
  url: string | null | undefined
  /** Gets the address of a new photo. */
  onChange: (url: string) => void
  /** Opens the viewer. */
  onView: (url: string) => void
  /** What belongs here: "身份证", "头像". */
  label?: string
  /** The photo keeps it, where several would look alike. */
  keepsLabel?: boolean
  /** Its size, where it isn't a small square. */
  style?: StyleProp<ViewStyle>
}

/** A square that takes one photo. */
export function PhotoSlot(props: PhotoSlotProps) {
  const {url, onChange, onView, label = '上传图片', keepsLabel, style, ...options} = props
  const takePhoto = usePhoto(options)
  const press = async () => {
    if (!url) return takePhoto(onChange)
    const wish = await choose('图片操作', ['查看大图', '替换'])
    if (wish === '查看大图') onView(url)
    if (wish === '替换') await takePhoto(onChange)
  }
  return (
    <PhotoSquare
      url={url}
      label={label}
      keepsLabel={keepsLabel}
      style={style}
      onPress={() => void press()}
    />
  )
}
