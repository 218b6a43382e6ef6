import {useState} from 'react'
import {FlatList, StyleSheet} from 'react-native'
import {Button} from '@/components/Button'
import {MapView} from '@/components/MapView'
import {bottomInset} from '@/components/metrics'
import {Retry} from '@/components/Retry'
import {Screen} from '@/components/Screen'
import {useNewest} from '@/components/useNewest'
import {useOpening} from '@/components/useOpening'
import type {Point} from '@/core/device/map'
import {distance} from '@/core/geo'
import type {MapPlace} from '@/core/mapProvider'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CityBand, searchHint} from './CityBand'
import {PlaceRow} from './PlaceRow'
import {SearchPill} from './SearchPill'
import {usePlacePick} from './usePlacePick'

/** In metres: after a longer move of the map the places around are looked up again. */
const reach = 50

/** Lets the user pick a place out of those around the middle of a map. */
export default function MapViewSelect(props: ScreenProps<'MapViewSelect'>) {
  const {navigation, route} = props
  const {latitude, longitude, cityName} = useModel('addr')
  const here = {latitude, longitude}
  const [mapCenter, setMapCenter] = useState<Point>(here)
  const [poiList, searchLocationOp, retry] = useNewest(
    (point: Point) => run(addr).getNearestPoiListByBaidu(point),
    [],
  )
  const pick = usePlacePick(props, 1)

  useOpening(() => void searchLocationOp(here))

  const onMapStatusChange = ({center}: {center: Point}) => {
    setMapCenter(center)
    if (distance(mapCenter, center) > reach) void searchLocationOp(center)
  }

  const clickPoiName = ({name, address, location, city, area}: MapPlace) =>
    pick({
      latitude: location.lat,
      longitude: location.lng,
      poi: name,
      addr: address,
      locationName: area,
      cityName: city,
      districtName: area,
    })

  return (
    <Screen title="选择收货地址">
      <Button onPress={() => navigation.navigate('SearchLocation', route.params)}>
        <CityBand cityName={cityName}>
          <SearchPill text={searchHint} />
        </CityBand>
      </Button>
      <MapView
        style={styles.map}
        center={here}
        zoomLevel={18}
        locationEnabled
        onStatusChange={onMapStatusChange}
      >
        <MapView.Circle
          center={here}
          radius={100}
          strokeWidth={2}
          strokeColor="rgba(0,150,255,0.5)"
          fillColor="rgba(0,150,255,0.12)"
        />
        <MapView.Marker coordinate={here} image="flag" color="#3498db" title="您的位置" />
        <MapView.Marker coordinate={mapCenter} image="flag" color="#e74c3c" title="地图位置" />
      </MapView>
      <FlatList
        style={styles.list}
        contentContainerStyle={styles.places}
        data={poiList}
        keyExtractor={({uid}) => uid}
        ListEmptyComponent={retry && <Retry again={retry} />}
        renderItem={({item}) => (
          <PlaceRow
            name={item.name}
            address={item.address}
            onPress={() => void clickPoiName(item)}
          />
        )}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  map: {width: '100%', aspectRatio: 2},
  list: {flex: 1},
  places: {paddingBottom: bottomInset},
})
