import {relay} from './operation'

export interface KeywordAsk {
  /** The city to search in. */
  region: string
  keyword: string
}

/** A place as /qqmap/search finds it, in GCJ-02 degrees. */
export interface KeywordPlace {
  id: string
  title: string
  address: string
  location: {lat: number; lng: number}
  ad_info: {city: string; district: string}
}

/** Place searches that the server passes on: the reply is a provider's own JSON, as a text. */
export const places = {
  baidu: relay<KeywordAsk>('/baidu/suggestion'),
  qqmap: relay<KeywordAsk>('/qqmap/search'),
  amap: relay<KeywordAsk>('/amap/search'),
}
