import {act, renderHook} from '@testing-library/react-native'
import {locate, type Point} from '@/core/device/map'
import {request} from '@/core/device/permissions'
import {StorageUtil} from '@/core/StorageUtil'
import {dispatch, stateOf} from '@/models/store'
import {useLocationRoad} from './useLocationRoad'

const phone = {isAndroid: false, isTablet: false, brand: '', state: 'denied', answer: 'granted'}
const mockPhone = {...phone, turnsOn: true}

jest.mock('@/core/platform', () => ({
  get isAndroid() {
    // Some modules look while they load, before there is a phone.
    return mockPhone?.isAndroid
  },
}))
jest.mock('@/core/device/deviceInfo', () => ({
  get isTablet() {
    return mockPhone.isTablet
  },
  get brand() {
    return mockPhone.brand
  },
}))
jest.mock('@/core/device/permissions', () => ({
  check: async () => mockPhone.state,
  request: jest.fn(async () => mockPhone.answer),
}))
jest.mock('@/core/device/map', () => ({
  locate: jest.fn(async () => ({latitude: 28.123456, longitude: 112.5})),
}))
jest.mock('@/core/dialogs', () => ({confirm: async () => mockPhone.turnsOn}))
jest.mock('@/models/store', () => ({
  dispatch: jest.fn(async () => {}),
  stateOf: jest.fn(() => ({})),
}))

const android = {isAndroid: true}
const honor = {isAndroid: true, brand: 'honor'}

type Case = [string, Partial<typeof mockPhone>, string | null, string, string | null, boolean]

test.each<Case>([
  ['Android, allowed before', {...android, state: 'granted'}, 'true', 'fix', 'false', false],
  ['Android, refused before', android, 'true', 'default place', 'true', false],
  ['Android, allows', android, null, 'fix', null, true],
  ['Android, refuses', {...android, answer: 'blocked'}, null, 'default place', 'true', true],
  ['Honor, stays off', {...honor, turnsOn: false}, null, 'default place', 'true', false],
  ['Honor, on, refuses', {...honor, answer: 'denied'}, null, 'default place', 'true', true],
  ['iPhone, allows', {}, 'true', 'fix', 'false', true],
  ['iPhone, refuses', {answer: 'denied'}, null, 'place held', 'true', true],
  ['iPad', {isTablet: true}, null, 'place held', 'true', false],
])('%s', async (_, wishes, before, place, after, isAsked) => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  Object.assign(mockPhone, phone, {turnsOn: true}, wishes)
  await StorageUtil.delete('isRejectLocationReq')
  if (before) await StorageUtil.saveString('isRejectLocationReq', before)

  const shown: string[] = []
  const feed = {
    load: () => shown.push(jest.mocked(dispatch).mock.calls.length ? 'fix' : 'place held'),
    showDefaultPlace: () => shown.push('default place'),
    setRefreshing: () => {},
  }
  const {result} = renderHook(() => useLocationRoad(feed as never, () => true))
  await act(() => result.current.start())

  expect(shown).toEqual([place])
  expect(await StorageUtil.getString('isRejectLocationReq')).toBe(after)
  expect(jest.mocked(request).mock.calls).toHaveLength(isAsked ? 1 : 0)
  expect(result.current.hasPermission).toBe(place === 'fix')
  if (place === 'fix') {
    const payload = {latitude: '28.12345600', longitude: '112.50000000'}
    expect(dispatch).toHaveBeenCalledWith({type: 'addr/saveLocation', payload})
  }
})

test.each<[string, {isInFront?: boolean; picked?: number}, string[]]>([
  ['a late fix counts', {}, ['place held', 'fix']],
  ['but not when the user has gone on with the place held', {isInFront: false}, ['place held']],
  ['nor when the user has picked a place meanwhile', {picked: 27}, []],
])('without a fix the place held shows; %s', async (_, {isInFront = true, picked = 26}, shown) => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  Object.assign(mockPhone, phone)
  let findPhone = (_fix: Point) => {}
  jest.mocked(locate).mockReturnValueOnce(new Promise(resolve => (findPhone = resolve)))
  jest.mocked(stateOf).mockReturnValueOnce({latitude: 26} as never)
  jest.mocked(stateOf).mockReturnValue({latitude: picked} as never)

  const loads: string[] = []
  const load = () => loads.push(jest.mocked(dispatch).mock.calls.length ? 'fix' : 'place held')
  const feed = {load, setRefreshing: () => {}}
  const {result} = renderHook(() => useLocationRoad(feed as never, () => isInFront))
  await act(() => result.current.start())
  expect(loads).toEqual([])
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  await act(async () => findPhone({latitude: 28, longitude: 112}))
  expect(loads).toEqual(shown)
})
