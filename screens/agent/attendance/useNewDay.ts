import {useEffect, useEffectEvent} from 'react'
import {dayText} from '@/core/dates'

/** Does its work when another day has begun while the screen was open, as overnight in a pocket. */
export function useNewDay(work: () => unknown) {
  const begin = useEffectEvent(work)
  useEffect(() => {
    let day = dayText(new Date())
    const timer = setInterval(() => {
      const now = dayText(new Date())
      if (now !== day) begin()
      day = now
    }, 1000)
    return () => clearInterval(timer)
  }, [])
}
