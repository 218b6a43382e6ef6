import {act, renderHook} from '@testing-library/react-native'
import {Lost} from '@/core/reply'
import {useMapSearch} from './useMapSearch'

const start = {latitude: 26.9, longitude: 112.6}
/** So many metres north of the start. */
const north = (metres: number) => ({...start, latitude: start.latitude + metres / 111_195})

test('what lies around is looked up again once small moves add up to 500 metres', async () => {
  const ask = jest.fn(async () => [])
  const {result} = renderHook(() => useMapSearch(ask, start))
  await act(async () => {})
  for (const metres of [400, 600, 200, -100]) {
    await act(async () => result.current.follow({center: north(metres)}))
  }
  await act(result.current.search)
  const places = [start, north(600), north(-100), north(-100)]
  expect(ask.mock.calls).toEqual(places.map(place => [place]))
})

test('a lost search leaves what was found, and any movement looks again', async () => {
  let isBroken = false
  const ask = jest.fn(async ({latitude}: typeof start) => {
    if (isBroken) throw new Lost('no network')
    return [latitude]
  })
  const {result} = renderHook(() => useMapSearch(ask, start))
  expect(result.current.isLoaded).toBe(false)
  await act(async () => {})
  isBroken = true
  await act(async () => result.current.follow({center: north(600)}))
  expect(result.current).toMatchObject({rows: [start.latitude], isLoaded: true})
  isBroken = false
  await act(async () => result.current.follow({center: north(610)}))
  expect(result.current.rows).toEqual([north(610).latitude])
})

test('each time the phone has been found the map hears of another centre', async () => {
  const {result} = renderHook(() => useMapSearch(async () => [], undefined))
  for (const _ of [1, 2, 3]) {
    const before = result.current.center?.latitude
    await act(async () => result.current.moveTo({...start}))
    expect(result.current.center?.latitude).not.toBe(before)
    expect(result.current.center?.latitude).toBeCloseTo(start.latitude, 6)
  }
})
