import {DrawnMap} from './map/DrawnMap'
import {Callout, Circle, Marker} from './map/overlays'

export const MapView = Object.assign(DrawnMap, {Marker, Callout, Circle})
