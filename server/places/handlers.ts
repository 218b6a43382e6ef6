import {places} from '@/api/places'
import {need} from '../requests'
import {type Handler, passOn} from '../service'
import {searchAmap, searchQqmap, suggest} from './mapProvider'

/** Keyword searches that the platform passes on to three providers. */
export const placeHandlers: Handler[] = [
  passOn(places.baidu, ({keyword, region}) => suggest(need(keyword, 'keyword'), region ?? '')),
  passOn(places.qqmap, ({keyword, region}) => searchQqmap(need(keyword, 'keyword'), region ?? '')),
  passOn(places.amap, ({keyword, region}) => searchAmap(need(keyword, 'keyword'), region ?? '')),
]
