import {distance} from '@/core/geo'
import {metresPerPixel, project, unproject} from './mercator'

const hengnan = {latitude: 26.889, longitude: 112.6185}

test.each([
  [{latitude: 0, longitude: 0}, 0.5, 0.5],
  [{latitude: 0, longitude: 180}, 1, 0.5],
  [{latitude: 85.0511288, longitude: -180}, 0, 0],
  [{latitude: 66.5132604, longitude: 90}, 0.75, 0.25],
])('%j lies at %d, %d of the world', (point, x, y) => {
  const spot = project(point)
  expect(spot.x).toBeCloseTo(x, 6)
  expect(spot.y).toBeCloseTo(y, 6)
  expect(unproject(spot).latitude).toBeCloseTo(point.latitude, 9)
  expect(unproject(spot).longitude).toBeCloseTo(point.longitude, 9)
})

test.each([
  ['itself', hengnan, 0],
  ['Changsha', {latitude: 28.2282, longitude: 112.9388}, 152200],
  ['a street further east', {latitude: 26.889, longitude: 112.6195}, 99.2],
  ['the other side of the date line', {latitude: 26.889, longitude: -67.3815}, 14035000],
])('the distance to %s', (_, to, metres) => {
  expect(Math.abs(distance(hengnan, to) - metres)).toBeLessThanOrEqual(metres / 500)
  expect(distance(to, hengnan)).toBeCloseTo(distance(hengnan, to), 6)
})

test('pixels and metres agree', () => {
  const east = {...hengnan, longitude: hengnan.longitude + 0.01}
  const pixels = (project(east).x - project(hengnan).x) * 256 * 2 ** 18
  const metres = distance(hengnan, east)
  expect(Math.abs(pixels * metresPerPixel(hengnan.latitude, 18) - metres) / metres).toBeLessThan(
    0.002,
  )
})
