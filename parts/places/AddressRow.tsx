import {StyleSheet} from 'react-native'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoRow, RowText} from '@/components/InfoCard'
import {color, gap} from '@/components/theme'

/** What `MapPointViewer` needs to know of a place. */
export interface PlaceOnMap {
  title: string
  address: string
  longitude: number
  latitude: number
}

interface AddressRowProps {
  label: string
  /** Where nobody has picked it on a map, its position is missing or 0. */
  place: Omit<PlaceOnMap, 'longitude' | 'latitude'> &
    Record<'longitude' | 'latitude', number | null>
  onPlace: (place: PlaceOnMap) => void
}

/** An address, which opens on the map if anybody knows where that is. */
export function AddressRow({label, place, onPlace}: AddressRowProps) {
  const {title, address, longitude, latitude} = place
  if (!longitude || !latitude) return <InfoRow label={label}>{address}</InfoRow>
  return (
    <InfoRow label={label}>
      <Button
        style={styles.place}
        onPress={() => onPlace({title, address, longitude, latitude})}
        hitSlop={8}
      >
        <RowText style={styles.address}>{address}</RowText>
        <Icon name="md-map" size={20} color={color.ok} />
      </Button>
    </InfoRow>
  )
}

const styles = StyleSheet.create({
  place: {flex: 1, flexDirection: 'row', gap: gap.s},
  address: {flexShrink: 1},
})
