import {type NativeSyntheticEvent, requireNativeComponent, UIManager} from 'react-native'
import type {Point} from '@/core/device/map'
import {DrawnMap} from './map/DrawnMap'
import {Callout, Circle, Marker} from './map/overlays'
import type {CalloutProps, CircleProps, MapProps, MarkerProps} from './map/props'

type Told<Props, Event extends keyof Props, Value> = Omit<Props, Event> & {
  [Name in Event]?: (event: NativeSyntheticEvent<Value>) => void
}

/** The map service's own view, where the build has it. */
function nativeMap() {
  const View =
    requireNativeComponent<
      Told<Told<MapProps, 'onStatusChange', {center: Point}>, 'onClick', Point>
    >('MapView')
  const Map = ({onStatusChange, onClick, ...props}: MapProps) => (
    <View
      {...props}
      onStatusChange={({nativeEvent}) => onStatusChange?.(nativeEvent)}
      onClick={({nativeEvent}) => onClick?.(nativeEvent)}
    />
  )
  return Object.assign(Map, {
    Marker: requireNativeComponent<MarkerProps>('MapMarker'),
    Callout: requireNativeComponent<CalloutProps>('MapCallout'),
    Circle: requireNativeComponent<CircleProps>('MapCircle'),
  })
}

/** A map with markers, callouts and circles, in the map provider's coordinates. */
export const MapView = UIManager.hasViewManagerConfig('MapView')
  ? nativeMap()
  : Object.assign(DrawnMap, {Marker, Callout, Circle})
