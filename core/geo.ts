import type {Point} from './device/map'

const earthRadius = 6371000
const toRadians = Math.PI / 180

/** The straight-line distance in metres. */
export function distance(a: Point, b: Point): number {
  const height = Math.sin(((b.latitude - a.latitude) * toRadians) / 2)
  const width = Math.sin(((b.longitude - a.longitude) * toRadians) / 2)
  const narrowing = Math.cos(a.latitude * toRadians) * Math.cos(b.latitude * toRadians)
  return 2 * earthRadius * Math.asin(Math.sqrt(height ** 2 + narrowing * width ** 2))
}

const wave = (Math.PI * 3000) / 180

/** From GCJ-02 degrees, in which other map providers answer, to the app's own BD-09. */
export function fromGcj02({latitude, longitude}: Point): Point {
  const reach = Math.hypot(longitude, latitude) + 0.00002 * Math.sin(latitude * wave)
  const angle = Math.atan2(latitude, longitude) + 0.000003 * Math.cos(longitude * wave)
  return {latitude: reach * Math.sin(angle) + 0.006, longitude: reach * Math.cos(angle) + 0.0065}
}
