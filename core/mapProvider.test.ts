import {ApiClient} from './ApiClient'
import {mapProvider} from './mapProvider'
import {Lost} from './reply'

const provider = jest.spyOn(ApiClient, 'get')
const point = {latitude: 26.9, longitude: 112.6}
const station = {name: '火车站', location: {lat: 26.9, lng: 112.6}}
const address = {formatted_address: '', addressComponent: {city: '衡阳市', district: '石鼓区'}}

test.each([
  ['nothing', '', []],
  ['null', null, []],
  ['an empty record', {}, []],
  ['a refusal', {status: 2, results: [station], result: address}, []],
  ['success without a list', {status: 0}, []],
  ['null for a list', {status: 0, results: null, result: null}, []],
  ['a place that lies nowhere', {status: 0, results: [{name: '医院'}, null, station]}, [station]],
  ['an address without its parts', {status: 0, result: {formatted_address: '湖南省'}}, []],
  ['an address without its city', {status: 0, result: {addressComponent: {}}}, []],
])('the provider answers %s', async (_, reply, places) => {
  provider.mockResolvedValue(reply)
  await expect(mapProvider.placesNear(point)).resolves.toEqual(places)
  await expect(mapProvider.placesInCity('车站', '衡阳市')).resolves.toEqual(places)
  await expect(mapProvider.namesOf(point)).resolves.toBeUndefined()
})

test('a lost request is no answer', async () => {
  provider.mockRejectedValue(new Lost('no network'))
  await expect(mapProvider.placesNear(point)).rejects.toBeInstanceOf(Lost)
  await expect(mapProvider.namesOf(point)).rejects.toBeInstanceOf(Lost)
})
