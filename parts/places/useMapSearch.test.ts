import {act, renderHook} from '@testing-library/react-native'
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
