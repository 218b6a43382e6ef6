import {useState} from 'react'
import {MapView} from '@/components/MapView'
import {Screen} from '@/components/Screen'
import type {ScreenProps} from '../routes'

/** One point on a map. */
export default function MapPointViewer({route}: ScreenProps<'MapPointViewer'>) {
  // What the screen was opened with stays, even when its parameters change.
  const [{latitude, longitude, title, address}] = useState(route.params)
  const point = {latitude, longitude}
  return (
    <Screen title={title || '坐标展示'}>
      <MapView center={point} zoomLevel={18}>
        <MapView.Marker coordinate={point} color="#3498db" title={address || '坐标展示'} />
      </MapView>
    </Screen>
  )
}
