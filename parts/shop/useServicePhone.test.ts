import {renderHook} from '@testing-library/react-native'
import {dial} from '@/core/device/links'
import {settings} from '@/core/settings'
import {addr} from '@/models/addr'
import {run} from '@/models/run'
import {useServicePhone} from './useServicePhone'

jest.mock('@/core/device/links')

test('who has moved never calls the former centre', () => {
  const {note, call} = renderHook(useServicePhone).result.current
  const [former, next] = ['祁东县', '衡南县'].map(districtName => ({
    cityName: '衡阳市',
    districtName,
  }))
  const callFrom = (place: typeof former) => {
    run(addr).save(place)
    call()
    return jest.mocked(dial).mock.lastCall![0]
  }
  expect(callFrom(former)).toBe(settings.servicePhone)
  note(former, '07341')
  expect(callFrom(former)).toBe('07341')
  expect(callFrom(next)).toBe(settings.servicePhone)
  note(next, '07342')
  note(former, undefined)
  expect(callFrom(next)).toBe('07342')
  expect(callFrom(former)).toBe(settings.servicePhone)
})
