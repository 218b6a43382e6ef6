import {useEffect, useEffectEvent} from 'react'

/** Who has opened a record's screen shows how it stands there, also when an answer was lost. */
export function useFollower<Data>(data: Data | undefined, follow?: (data: Data) => void) {
  const tell = useEffectEvent(() => void (data && follow?.(data)))
  useEffect(() => tell(), [data])
}
