import {useRef, useState} from 'react'
import {useRecord} from '@/components/useRecord'
import type {Telling} from '@/components/useTelling'
import type {Point} from '@/core/device/map'
import {distance} from '@/core/geo'

/** How far the middle of a map moves, in metres, before what lies there is looked up. */
const stride = 500

/** In degrees: too little to see, enough for the map to notice. */
const hairsbreadth = 1e-7

interface MapSearchOptions extends Telling {
  /** A map that jumps so far, in metres, hasn't been moved by the user. */
  leap?: number
}

/**
 * What lies around a point: looked up when the screen opens, and again once its map has moved far
 * enough from where it was looked up last. Without a start, `moveTo` says where to begin.
 */
export function useMapSearch<Row>(
  ask: (center: Point) => Promise<Row[]>,
  start: Point | undefined,
  {leap = Infinity, ...options}: MapSearchOptions = {},
) {
  const [center, setCenter] = useState(start)
  const middle = useRef(start)
  const isLost = useRef(false)
  const found = useRecord(async () => {
    if (!middle.current) return undefined
    try {
      const rows = await ask(middle.current)
      isLost.current = false
      return rows
    } catch (error) {
      isLost.current = true
      throw error
    }
  }, options)
  return {
    /** Those found last; a search that fails leaves them on the map. */
    rows: found.data ?? [],
    /** The server has answered, be it with none. */
    isLoaded: found.data !== undefined,
    retry: found.retry,
    /** Looks again at the same place, as for another name. */
    search: found.loadInPlace,
    /** Where the map is to stand until the user moves it. */
    center,
    /** Brings the map there, also when it has been told that place before; from now on looks there. */
    moveTo(point: Point) {
      middle.current = point
      // The map ignores a centre that it knows already, so the same place is moved by a
      // hairsbreadth.
      setCenter(now => {
        const isSame = now?.latitude === point.latitude
        return isSame ? {...point, latitude: point.latitude + hairsbreadth} : point
      })
    },
    /** Hears of the map's movements. */
    follow({center: next}: {center: Point}) {
      const way = middle.current && distance(middle.current, next)
      if (!way || way >= leap) return
      // After a failed search any movement is a reason to look again.
      if (way <= stride && !isLost.current) return
      middle.current = next
      void found.loadInPlace()
    },
  }
}
