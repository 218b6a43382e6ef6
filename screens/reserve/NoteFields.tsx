import {StyleSheet, Text} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font} from '@/components/theme'
import {photosIn} from '@/parts/photos/photosIn'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import type {Draft} from './editorRole'

interface NoteFieldsProps {
  order: Draft
  /** Lets the user write the remark; missing while the order can only be read. */
  onRemark?: () => void
  onPhotos: (urls: string[]) => void
  onPicture: (url: string) => void
}

/** What the host and the chef want to be known: a remark and photos of the chef's menu, if any. */
export function NoteFields({order, onRemark, onPhotos, onPicture}: NoteFieldsProps) {
  const photos = photosIn(order.originalImg)
  return (
    <>
      {(onRemark || order.description) && (
        <InfoCard
          title="开单备注"
          side={onRemark && <OutlineButton text="编辑" tint={color.link} onPress={onRemark} />}
        >
          {order.description ? <Text style={styles.remark}>{order.description}</Text> : null}
        </InfoCard>
      )}
      {(onRemark || photos.length > 0) && (
        <InfoCard title="厨师手稿">
          <PhotoStrip
            urls={photos}
            onView={index => onPicture(photos[index])}
            onChange={onRemark && onPhotos}
            menu="厨师手稿操作"
            size={1000}
          />
        </InfoCard>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  remark: {fontSize: font.l, lineHeight: 22, color: color.text},
})
