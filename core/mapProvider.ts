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
  /** Set where the provider answers with how many places other cities have. */
  num?: number
}

/** `status` 0 is success; other replies have no results. */
export interface MapPlaces {
  status: number
  results?: MapPlace[]
}

interface Geocoding {
  status: number
  result: {formatted_address: string; addressComponent: {city: string; district: string}}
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
  ApiClient.get<Reply>(path, {
    baseURL: settings.map.serviceUrl,
    params: {...query, output: 'json', ak: settings.map.serviceKey},
  })

/** The map provider's web service, which knows places and addresses. */
export const mapProvider = {
  /** The named places within 3000 metres, nearest first. */
  placesNear: ({latitude, longitude}: Place) =>
    ask<MapPlaces>('/place/v2/search', {
      query: categories,
      scope: 2,
      page_size: 50,
      filter: 'sort_name:distance|sort_rule:1',
      coord_type: 3,
      location: `${latitude},${longitude}`,
      radius: 3000,
    }),

  placesInCity: (keyword: string, city: string) =>
    ask<MapPlaces>('/place/v2/search', {query: keyword, region: city}),

  /** Undefined when the provider can't name the point. */
  async namesOf({latitude, longitude}: Place): Promise<PlaceNames | undefined> {
    const location = `${latitude},${longitude}`
    const {status, result} = await ask<Geocoding>('/reverse_geocoding/v3/', {location})
    if (status !== 0) return undefined
    const {city, district} = result.addressComponent
    return {cityName: city, districtName: district, address: result.formatted_address}
  },
}
