import {StyleSheet, View} from 'react-native'
import {type Fact, Facts} from '@/components/Facts'
import {MapView} from '@/components/MapView'
import {OutlineButton} from '@/components/OutlineButton'
import {gap} from '@/components/theme'
import type {Point} from '@/core/device/map'
import {choose} from '@/core/dialogs'
import {isAndroid} from '@/core/platform'

const looks = {
  goldStore: {image: 'mark_1', sheet: '门店操作'},
  store: {image: 'mark_2', sheet: '门店操作'},
  cook: {image: 'icon_has_complete', sheet: '厨师操作'},
} as const

interface CustomerMarkerProps {
  at: Point
  look: keyof typeof looks
  name: string
  facts: readonly Fact[]
  /** Opens the customer's page, if there is one to open. */
  onOpen?: () => void
}

/**
 * A store or a cook on the map. What to do with them is asked when the marker is pressed, on Android
 * when what opens over it is.
 */
export function CustomerMarker({at, look, name, facts, onOpen}: CustomerMarkerProps) {
  const {image, sheet} = looks[look]
  const ask = onOpen && (() => void choose(sheet, ['操作']).then(wish => wish && onOpen()))
  return (
    <MapView.Marker
      coordinate={{latitude: at.latitude, longitude: at.longitude}}
      image={image}
      title={name}
      {...(isAndroid ? {onCalloutPress: ask} : {onPress: ask})}
    >
      <MapView.Callout>
        <View style={styles.callout}>
          <Facts isTight facts={facts} />
          {isAndroid && ask && <OutlineButton text="操作" style={styles.button} />}
        </View>
      </MapView.Callout>
    </MapView.Marker>
  )
}

const styles = StyleSheet.create({
  callout: {width: 200, padding: gap.m},
  button: {marginTop: gap.s, alignSelf: 'flex-start'},
})
