import {useRef} from 'react'
import type {ActionOptions} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import type {Point} from '@/core/device/map'
import {distance} from '@/core/geo'

/** How far the middle of a map moves, in metres, before what lies there is looked up. */
const stride = 500

interface MapSearchOptions extends ActionOptions {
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
  const center = useRef(start)
  const found = useRecord(async () => (center.current ? ask(center.current) : []), options)
  return {
    rows: found.data ?? [],
    /** Looks again at the same place, as for another name. */
    search: found.reload,
    /** From now on looks there. */
    moveTo: (point: Point) => void (center.current = point),
    /** Hears of the map's movements. */
    follow({center: middle}: {center: Point}) {
      const way = center.current && distance(center.current, middle)
      if (!way || way <= stride || way >= leap) return
      center.current = middle
      void found.reload()
    },
  }
}
