import {places} from '@/api/places'
import {searchAmap, searchQqmap, suggest} from './mapProvider'
import {type Handler, need, passOn} from './service'

/** Keyword searches that the platform passes on to three providers. */
export const placeSearch: Handler[] = [
  passOn(places.baidu, ({keyword, region}) => suggest(need(keyword, 'keyword'), region ?? '')),
  passOn(places.qqmap, ({keyword, region}) => searchQqmap(need(keyword, 'keyword'), region ?? '')),
  passOn(places.amap, ({keyword, region}) => searchAmap(need(keyword, 'keyword'), region ?? '')),
]
