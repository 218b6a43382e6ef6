import {useEffect, useEffectEvent} from 'react'

/** Does its work once, when the screen opens: that is when screens load their data. */
export function useOpening(work: () => unknown) {
  const open = useEffectEvent(work)
  useEffect(() => void open(), [])
}
