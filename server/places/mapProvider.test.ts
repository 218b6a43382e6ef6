import {mapProvider, searchAmap, searchQqmap, toGcj02} from './mapProvider'

const ask = async (path: string, query: Record<string, string>) => {
  const params = new URLSearchParams({ak: 'Qw7RbLx2Ha9KmTc4VzPe1YsU', output: 'json', ...query})
  return (await mapProvider.request(`${path}?${params}`)).json()
}

const near = {query: '酒店$购物$政府机构', location: '26.889,112.6185', radius: '3000'}

test('places around a point come nearest first, within the radius and the categories', async () => {
  const {status, results} = await ask('/place/v2/search', {...near, page_size: '50'})
  expect(status).toBe(0)
  expect(results.map((place: {name: string}) => place.name)).toEqual([
    '云集中心市场',
    '清泉大酒店',
    '衡南县政务服务中心',
    '大桥村村民委员会',
  ])
  expect(results[0]).toMatchObject({city: '衡阳市', area: '衡南县', detail_info: {distance: 149}})
})

test('a point gets the names of the nearest place', async () => {
  const {result} = await ask('/reverse_geocoding/v3/', {location: '26.81,112.08'})
  expect(result).toMatchObject({
    formatted_address: '湖南省衡阳市祁东县洪桥街道祁丰大道77号',
    addressComponent: {city: '衡阳市', district: '祁东县', town: '洪桥街道'},
  })
})

test('a request without the right key or a point is refused', async () => {
  expect((await ask('/place/v2/search', {...near, ak: ''})).status).toBe(101)
  expect((await ask('/place/v2/search', {...near, ak: 'other'})).status).toBe(200)
  expect((await ask('/reverse_geocoding/v3/', {location: '26.8,'})).status).toBe(2)
})

test('a keyword finds places of its region only, in GCJ-02', () => {
  const {data} = JSON.parse(searchQqmap(' 酒店', '长沙市'))
  expect(data).toHaveLength(1)
  expect(data[0]).toMatchObject({title: '湘江假日酒店', ad_info: {district: '岳麓区'}})
  expect(data[0].location.lng).toBeCloseTo(112.9297, 3)
  expect(JSON.parse(searchAmap('酒店', '衡阳市')).pois).toHaveLength(3)
})

test('BD-09 becomes GCJ-02', () => {
  const {latitude, longitude} = toGcj02({latitude: 39.915, longitude: 116.404})
  expect(latitude).toBeCloseTo(39.908657, 5)
  expect(longitude).toBeCloseTo(116.397627, 5)
})
