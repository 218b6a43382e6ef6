import {places} from '@/api/places'
import {need, textOf} from '../requests'
import {type Handler, passOn} from '../service'
import {searchAmap, searchQqmap, suggest} from './mapProvider'

/** Keyword searches that the platform passes on to three providers. */
export const placeHandlers: Handler[] = [
  passOn(places.baidu, ask => suggest(need(ask, 'keyword'), textOf(ask, 'region'))),
  passOn(places.qqmap, ask => searchQqmap(need(ask, 'keyword'), textOf(ask, 'region'))),
  passOn(places.amap, ask => searchAmap(need(ask, 'keyword'), textOf(ask, 'region'))),
]
