import {StyleSheet, View} from 'react-native'
import type {FeastOrder} from '@/api/feastOrders'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {photosIn} from '@/parts/photos/photosIn'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'

interface NotesCardProps {
  order: Pick<FeastOrder, 'description' | 'originalImg'>
  /** Hears the address of a pressed picture. */
  onPicture: (url: string) => void
}

/** What else those who work on an order should know, if anything. */
export function NotesCard({order, onPicture}: NotesCardProps) {
  const urls = photosIn(order.originalImg)
  const {description} = order
  if (!description && urls.length === 0) return null
  return (
    <InfoCard title="其他信息">
      <InfoRow label="订单备注：">{description}</InfoRow>
      {urls.length > 0 && (
        <InfoRow label="厨师手稿：">
          <View style={styles.photos}>
            <PhotoStrip urls={urls} onView={index => onPicture(urls[index])} />
          </View>
        </InfoRow>
      )}
    </InfoCard>
  )
}

const styles = StyleSheet.create({
  photos: {flex: 1},
})
