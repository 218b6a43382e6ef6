import {plugIn} from '@/api/operation'
import {ApiClient} from '@/core/ApiClient'
import {Code, Lost} from '@/core/reply'
import {settings} from '@/core/settings'
import {dispatch, stateOf} from './store'

const places = {status: 0, results: [{name: '火车站', location: {lat: 26.9, lng: 112.6}}]}
const names = {
  status: 0,
  result: {
    formatted_address: '湖南省衡阳市石鼓区1号',
    addressComponent: {city: '衡阳市', district: '石鼓区'},
  },
}

const provider = jest.spyOn(ApiClient, 'get')
/** What the map provider answers next: to a place search, to an address look-up. */
function answer(search: unknown, geocoding: unknown = names) {
  provider.mockImplementation(async path => (path.startsWith('/place') ? search : geocoding))
}

const start = stateOf('addr')
const fix = {latitude: '26.90000001', longitude: '112.60000001'}
beforeEach(() => dispatch({type: 'addr/save', payload: start}))

test('a device fix snaps to the nearest place; city and address are those of the fix', async () => {
  answer(places)
  const callback = jest.fn(() => stateOf('addr').districtName)
  await dispatch({type: 'addr/saveLocation', payload: fix, callback})
  expect(callback).toHaveBeenCalledWith(places.results)
  expect(callback).toHaveReturnedWith('石鼓区')
  expect(stateOf('addr')).toMatchObject({
    locationStr: '火车站',
    latitude: 26.9,
    longitude: 112.6,
    originLatitude: fix.latitude,
    originAddress: '湖南省衡阳市石鼓区1号',
  })
  for (const [, options] of provider.mock.calls) {
    expect(options).toMatchObject({
      baseURL: settings.map.serviceUrl,
      params: {location: '26.90000001,112.60000001', ak: settings.map.serviceKey},
    })
  }
})

test('a fix with no place near keeps the old place but takes the names of the fix', async () => {
  answer({status: 0, results: []})
  await dispatch({type: 'addr/saveLocation', payload: fix})
  const {locationStr, latitude, originLatitude} = start
  expect(stateOf('addr')).toMatchObject({
    locationStr,
    latitude,
    originLatitude,
    cityName: '衡阳市',
    districtName: '石鼓区',
  })
})

test('a picked place counts at once and keeps its names where the provider has none', async () => {
  const params = {
    latitude: 1,
    longitude: 2,
    locationStr: '家',
    cityName: '我市',
    districtName: '我区',
  }
  const resolve = jest.fn()
  answer(places, {status: 1})
  const picked = dispatch({type: 'addr/saveLocationAndStr', payload: {params, resolve}})
  expect(stateOf('addr')).toMatchObject(params)
  await picked
  expect(stateOf('addr')).toMatchObject(params)
  expect(resolve).toHaveBeenCalledWith({})

  answer(places)
  await dispatch({type: 'addr/saveLocationAndStr', payload: {params}})
  expect(stateOf('addr')).toMatchObject({locationStr: '家', cityName: '衡阳市'})
})

test('the late names of a place that was left are dropped', async () => {
  let answerOlder = (_reply: unknown) => {}
  const late = new Promise(resolve => (answerOlder = resolve))
  provider.mockReturnValueOnce(late).mockReturnValueOnce(late)
  const around = dispatch({type: 'addr/getNearestPoiListByBaidu', payload: fix})
  const pick = (latitude: number, cityName: string) => {
    const params = {latitude, longitude: 2, locationStr: '家', cityName, districtName: '我区'}
    return dispatch({type: 'addr/saveLocationAndStr', payload: {params}})
  }
  const older = pick(1, '旧市')
  answer(places, {status: 1})
  await pick(2, '新市')
  answerOlder({...places, ...names})
  await Promise.all([around, older])
  expect(stateOf('addr')).toMatchObject({latitude: 2, locationStr: '家', cityName: '新市'})
})

test('a fix of which only half can be looked up moves nothing', async () => {
  provider.mockImplementation(async path => {
    if (path.startsWith('/place')) return places
    throw new Lost('no network')
  })
  await expect(dispatch({type: 'addr/saveLocation', payload: fix})).rejects.toThrow()
  expect(stateOf('addr')).toEqual(start)
})

test.each([
  ['addr/qqmapSearch', {status: 0, data: ['a', 'b']}, ['a', 'b']],
  ['addr/qqmapSearch', {status: 110}, []],
  ['addr/amapSearch', {status: '1', pois: ['a']}, ['a']],
  ['addr/amapSearch', {status: 0, pois: ['a']}, []],
  ['addr/suggestionByBaidu', {status: 0, result: ['a']}, ['a']],
  ['addr/suggestionByBaidu', null, []],
] as const)('%s reads the reply: %j', async (type, reply, found) => {
  const payload = {params: {region: '衡阳市', keyword: '车站'}}
  for (const body of [JSON.stringify(reply), reply]) {
    plugIn(async () => body)
    await expect(dispatch({type, payload})).resolves.toEqual(found)
  }
})

test('a search whose reply is no JSON is lost', async () => {
  plugIn(async () => '<html>')
  const payload = {params: {region: '衡阳市', keyword: '车站'}}
  await expect(dispatch({type: 'addr/qqmapSearch', payload})).rejects.toBeInstanceOf(Lost)
})

test('a place search that counts other cities has found no place', async () => {
  const payload = {params: {keyword: '车站', city: '衡阳市'}}
  answer({status: 0, results: [{name: '长沙市', num: 5}]})
  await expect(dispatch({type: 'addr/searchPoiListByBaidu', payload})).resolves.toEqual([])
  answer(places)
  await expect(dispatch({type: 'addr/searchPoiListByBaidu', payload})).resolves.toEqual(
    places.results,
  )
})

test('the settlement addresses of another place never outlive a new question', async () => {
  const split = {availableAddr: [{id: 1}], unavailableAddr: [], availableDistrict: []}
  const {cityName, districtName, latitude, longitude} = start
  const ask = () =>
    dispatch({
      type: 'addr/listAddrByDistanceType',
      payload: {params: {cityName, districtName, latitude, longitude}},
    })
  plugIn(async () => ({code: Code.ok, msg: '', data: split}))
  await ask()
  expect(stateOf('addr').settlementAddr).toEqual(split)

  plugIn(() => Promise.reject(new Lost('no network')))
  await expect(ask()).rejects.toThrow()
  expect(stateOf('addr').settlementAddr.availableAddr).toEqual([])
})

test('the address list refreshes without anybody waiting for it', async () => {
  plugIn(async () => ({code: Code.ok, msg: '', data: [{id: 1}]}))
  await dispatch({type: 'addr/listAddr'})
  expect(stateOf('addr').addrList).toEqual([{id: 1}])
})
