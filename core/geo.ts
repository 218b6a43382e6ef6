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
