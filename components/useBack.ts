import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {listenToBack} from '@/core/device/back'

/**
 * Hears Android's Back while the screen is in front. `handle` returns true when it did something;
 * else the navigator goes back as ever.
 */
export function useBack(handle: () => boolean) {
  const isFocused = useIsFocused()
  const heard = useEffectEvent(handle)
  useEffect(() => {
    if (isFocused) return listenToBack(() => heard())
  }, [isFocused])
}
