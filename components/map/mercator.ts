import type {Point} from '@/core/device/map'

/** A place on the flat map of the whole world, which is one wide and one high. */
export interface Spot {
  x: number
  y: number
}

const toRadians = Math.PI / 180
const equator = 40075016.686

export const tileSize = 256

/** The size of the whole world in pixels. */
export const worldSize = (zoom: number) => tileSize * 2 ** zoom

export const project = ({latitude, longitude}: Point): Spot => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.asinh(Math.tan(latitude * toRadians)) / (2 * Math.PI),
})

export const unproject = ({x, y}: Spot): Point => ({
  latitude: Math.atan(Math.sinh((0.5 - y) * 2 * Math.PI)) / toRadians,
  longitude: (x - 0.5) * 360,
})

/** How much ground a pixel covers; the map stretches it towards the poles. */
export const metresPerPixel = (latitude: number, zoom: number) =>
  (equator * Math.cos(latitude * toRadians)) / worldSize(zoom)
