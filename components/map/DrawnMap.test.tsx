import {act, fireEvent, render, renderHook, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {DrawnMap} from './DrawnMap'
import {Marker} from './overlays'
import {approach, useCamera} from './useCamera'

jest.useFakeTimers()
const letItMove = () => act(() => jest.advanceTimersByTimeAsync(1000))

const from = {latitude: 26.889, longitude: 112.6185}
const to = {latitude: 26.899, longitude: 112.6285}

test('the map tells its centre at first and after each movement, and keeps the zoom of the user', async () => {
  const centers: string[] = []
  const map = (center: typeof from) => (
    <DrawnMap
      center={center}
      zoomLevel={18}
      onStatusChange={status =>
        centers.push(`${status.center.latitude.toFixed(6)} ${status.center.longitude.toFixed(6)}`)
      }
    />
  )
  render(map(from))
  expect(centers).toEqual(['26.889000 112.618500'])

  fireEvent.press(screen.getByLabelText('缩小'))
  await letItMove()
  expect(screen.getByText('50米')).toBeTruthy()

  // Screens build the point anew each time they draw.
  screen.rerender(map({...from}))
  await letItMove()
  expect(centers).toHaveLength(2)

  screen.rerender(map(to))
  await letItMove()
  expect(centers.slice(1)).toEqual(['26.889000 112.618500', '26.899000 112.628500'])
  expect(screen.getByText('50米')).toBeTruthy()
})

test('a callout gets its room without a word of it', async () => {
  const hear = jest.fn()
  render(
    <DrawnMap center={from} onStatusChange={hear}>
      <Marker coordinate={from} title="向阳村服务站">
        <Text>电话</Text>
      </Marker>
    </DrawnMap>,
  )
  hear.mockClear()
  fireEvent.press(screen.getByLabelText('向阳村服务站'))
  const layout = {width: 200, height: 80}
  fireEvent(screen.getByText('电话'), 'layout', {nativeEvent: {layout}})
  await letItMove()
  expect(hear).not.toHaveBeenCalled()

  fireEvent.press(screen.getByLabelText('放大'))
  await letItMove()
  expect(hear).toHaveBeenCalledTimes(1)
  // The map has moved, though.
  expect(hear.mock.lastCall[0].center.latitude).not.toBeCloseTo(from.latitude, 4)
})

test('a frame that was due before the tap moves nothing', () => {
  const frame = jest.spyOn(globalThis, 'requestAnimationFrame')
  frame.mockImplementationOnce(step => (step(performance.now() - 2000), 0))
  const {result: map} = renderHook(() => useCamera(from, 18))
  act(() => map.current.glide(camera => approach(camera, 1)))
  expect(map.current.camera.zoom).toBe(18)
})
