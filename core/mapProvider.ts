import {ApiClient} from './ApiClient'
import {settings} from './settings'

/** BD-09 degrees, as numbers or as text. */
interface Place {
  latitude: number | string
  longitude: number | string
}

export interface MapPlace {
  uid: string
  name: string
  address: string
  location: {lat: number; lng: number}
  city: string
  area: string
}

interface Geocoding {
  status?: number
  result?: {formatted_address?: string; addressComponent?: {city?: string; district?: string}}
}

/** How the provider names a point. */
export interface PlaceNames {
  cityName: string
  districtName: string
  address: string
}

const categories =
  '酒店$教育培训$医疗$政府机构$房地产$美食$购物$生活服务$旅游景点$交通设施$公司企业'

const ask = <Reply>(path: string, query: object) =>
  ApiClient.get<Reply | null>(path, {
    baseURL: settings.map.serviceUrl,
    params: {...query, output: 'json', ak: settings.map.serviceKey},
  })

/** What a provider answers to a search. */
export type SearchReply = Record<string, unknown> | null

/** Reads the list under a key of a reply. An empty, broken or refused reply gives no rows. */
const listIn =
  (key: string, success = '0') =>
  <Row>(reply: SearchReply): Row[] => {
    const rows = reply?.[key]
    return String(reply?.status) === success && Array.isArray(rows) ? rows : []
  }

/** Reads what was found by each provider that our server searches through. */
export const foundBy = {
  baidu: listIn('result'),
  qqmap: listIn('data'),
  amap: listIn('pois', '1'),
}

async function search(query: object): Promise<MapPlace[]> {
  const reply = await ask<SearchReply>('/place/v2/search', query)
  const found: (MapPlace & {num?: number})[] = listIn('results')(reply)
  // A first result with a number is no place but a city that has so many of them.
  return found[0]?.num ? [] : found.filter(place => place?.location)
}

/** The map provider: its web service, which knows places and addresses, and its app. */
export const mapProvider = {
  /** The named places within 3000 metres, nearest first. */
  placesNear: ({latitude, longitude}: Place) =>
    search({
      query: categories,
      scope: 2,
      page_size: 50,
      filter: 'sort_name:distance|sort_rule:1',
      coord_type: 3,
      location: `${latitude},${longitude}`,
      radius: 3000,
    }),

  placesInCity: (keyword: string, city: string) => search({query: keyword, region: city}),

  /** Undefined when the provider can't name the point. */
  async namesOf({latitude, longitude}: Place): Promise<PlaceNames | undefined> {
    const location = `${latitude},${longitude}`
    const {status, result} = (await ask<Geocoding>('/reverse_geocoding/v3/', {location})) ?? {}
    const {formatted_address: address = '', addressComponent} = result ?? {}
    const {city, district} = addressComponent ?? {}
    if (status !== 0 || city == null || district == null) return undefined
    return {cityName: city, districtName: district, address}
  },

  /** Opens the provider's app, which guides the user to the place. */
  guideLink: ({latitude, longitude}: Partial<Place>) =>
    `baidumap://map/navi?location=${latitude},${longitude}&coord_type=bd09ll&type=BLK&src=${settings.packageId}`,
}
