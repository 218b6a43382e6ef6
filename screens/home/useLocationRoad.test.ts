import {act, renderHook} from '@testing-library/react-native'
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
  locate: async () => ({latitude: 28.123456, longitude: 112.5}),
}))
jest.mock('@/core/dialogs', () => ({confirm: async () => mockPhone.turnsOn}))
jest.mock('@/models/store', () => ({dispatch: jest.fn(), stateOf: jest.fn(() => ({}))}))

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
  const {result} = renderHook(() => useLocationRoad(feed as never))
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

test('a place that is picked before the phone is located stays', async () => {
  jest.clearAllMocks()
  Object.assign(mockPhone, phone)
  for (const latitude of [26, 27]) {
    jest.mocked(stateOf).mockReturnValueOnce({latitude} as never)
  }
  const {result} = renderHook(() => useLocationRoad({setRefreshing() {}} as never))
  await act(() => result.current.start())
  expect(stateOf).toHaveBeenCalledTimes(2)
  expect(dispatch).not.toHaveBeenCalled()
})
