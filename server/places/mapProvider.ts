import {Hono} from 'hono'
import {nearestTo, type Place, places, type Point, streetOf} from './records'

/** The access key that the app's settings carry. */
const accessKey = process.env.EXPO_PUBLIC_MAP_SERVICE_KEY ?? 'Qw7RbLx2Ha9KmTc4VzPe1YsU'

const invalid = {status: 2, message: 'Parameter Invalid'}

/** Places of a city or district that a keyword names, by what they are or where they lie. */
function findPlaces(keyword: string, region: string): Place[] {
  const word = keyword.trim()
  if (!word || !region) return []
  return places.filter(
    place =>
      [place.province, place.city, place.district].some(name => name.startsWith(region)) &&
      [place.name, place.category, streetOf(place)].some(text => text.includes(word)),
  )
}

/** "latitude,longitude" in BD-09 degrees. */
function readPoint(text = ''): Point | undefined {
  const [latitude, longitude] = text.split(',').map(part => (part ? Number(part) : NaN))
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? {latitude, longitude} : undefined
}

const describe = (place: Place) => ({
  uid: place.uid,
  name: place.name,
  address: streetOf(place),
  location: {lat: place.latitude, lng: place.longitude},
  province: place.province,
  city: place.city,
  area: place.district,
})

/** Stands in for the map provider's web service, over the places of one small table. */
export const mapProvider = new Hono()

mapProvider.use(async (context, next) => {
  const key = context.req.query('ak')
  if (key === accessKey) return next()
  return context.json(
    key
      ? {status: 200, message: 'APP不存在，AK有误请检查再重试'}
      : {status: 101, message: 'AK参数不存在'},
  )
})

mapProvider.get('/place/v2/search', context => {
  const {query, region, location, radius = '1000', page_size: size = '10'} = context.req.query()
  const point = readPoint(location)
  if (!query || !(region || point)) return context.json(invalid)
  if (!point) {
    const results = findPlaces(query, region).map(describe)
    return context.json({status: 0, message: 'ok', total: results.length, results})
  }
  const categories = query.split('$')
  const near = nearestTo(point).filter(
    ({place, metres}) => metres <= Number(radius) && categories.includes(place.category),
  )
  const results = near.slice(0, Number(size)).map(({place, metres}) => ({
    ...describe(place),
    detail_info: {distance: metres, tag: place.category},
  }))
  return context.json({status: 0, message: 'ok', total: near.length, results})
})

mapProvider.get('/reverse_geocoding/v3/', context => {
  const point = readPoint(context.req.query('location'))
  if (!point) return context.json(invalid)
  const {province, city, district, town, street} = nearestTo(point)[0].place
  return context.json({
    status: 0,
    result: {
      location: {lat: point.latitude, lng: point.longitude},
      formatted_address: province + city + district + town + street,
      addressComponent: {country: '中国', province, city, district, town, street},
    },
  })
})

/** From the provider's coordinates, BD-09, to GCJ-02, in which the two other providers answer. */
export function toGcj02({latitude, longitude}: Point): Point {
  const x = longitude - 0.0065
  const y = latitude - 0.006
  const wave = (Math.PI * 3000) / 180
  const reach = Math.hypot(x, y) - 0.00002 * Math.sin(y * wave)
  const angle = Math.atan2(y, x) - 0.000003 * Math.cos(x * wave)
  return {latitude: reach * Math.sin(angle), longitude: reach * Math.cos(angle)}
}

// What the platform's proxies pass on: each provider's own JSON, as a text.

export const suggest = (keyword: string, region: string) =>
  JSON.stringify({
    status: 0,
    message: 'ok',
    result: findPlaces(keyword, region).map(place => ({
      ...describe(place),
      district: place.district,
      tag: place.category,
    })),
  })

export const searchQqmap = (keyword: string, region: string) =>
  JSON.stringify({
    status: 0,
    message: 'query ok',
    data: findPlaces(keyword, region).map(place => {
      const {latitude, longitude} = toGcj02(place)
      const {uid: id, name: title, category, province, city, district} = place
      return {
        id,
        title,
        address: streetOf(place),
        category,
        location: {lat: latitude, lng: longitude},
        ad_info: {province, city, district},
      }
    }),
  })

export const searchAmap = (keyword: string, region: string) =>
  JSON.stringify({
    status: '1',
    info: 'OK',
    pois: findPlaces(keyword, region).map(place => {
      const {latitude, longitude} = toGcj02(place)
      return {
        id: place.uid,
        name: place.name,
        type: place.category,
        address: streetOf(place),
        location: `${longitude.toFixed(6)},${latitude.toFixed(6)}`,
        pname: place.province,
        cityname: place.city,
        adname: place.district,
      }
    }),
  })
