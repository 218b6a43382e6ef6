import {type NavigationProp, useNavigation} from '@react-navigation/native'
import {StyleSheet} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoRow, RowText} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color, gap} from '@/components/theme'
import {PhotoStrip} from '@/parts/photos/PhotoStrip'
import type {Routes} from '../../routes'

/** At the right end of a row that says how something stands: it changes that. */
export const RowButton = ({text, onPress}: {text: string; onPress: () => void}) => (
  <OutlineButton text={text} tint={color.brand} style={styles.button} onPress={onPress} />
)

interface PlaceRowProps {
  title: string
  address: string | null | undefined
  longitude: number | null | undefined
  latitude: number | null | undefined
}

/** An address that opens on the map. */
export function PlaceRow({title, address, longitude, latitude}: PlaceRowProps) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()
  const row = <InfoRow label={`${title}：`}>{address ?? ''}</InfoRow>
  if (!address || !longitude || !latitude) return row
  return (
    <Button onPress={() => navigate('MapPointViewer', {title, address, longitude, latitude})}>
      <InfoRow label={`${title}：`}>
        <RowText style={styles.address}>{address}</RowText>
        <Icon name="md-pin" size={20} color={color.brand} />
      </InfoRow>
    </Button>
  )
}

interface PhotoRowProps {
  label: string
  url: string | null | undefined
  /** Stands there in place of a photo. */
  none: string
}

export function PhotoRow({label, url, none}: PhotoRowProps) {
  const {navigate} = useNavigation<NavigationProp<Routes>>()
  const view = () => navigate('ImageViewer', {images: [{url: url!}], index: 0})
  return <InfoRow label={label}>{url ? <PhotoStrip urls={[url]} onView={view} /> : none}</InfoRow>
}

const styles = StyleSheet.create({
  // Higher than a line of text, it leaves the row as high as the others.
  button: {marginLeft: 'auto', marginVertical: -3},
  address: {flex: 1, marginRight: gap.s},
})
