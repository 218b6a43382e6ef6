import {NavigationContext, useIsFocused} from '@react-navigation/native'
import {useContext, useEffect, useEffectEvent} from 'react'
import {BackOrder, listenToBack} from '@/core/back'

/**
 * Hears Android's Back while the screen is in front. `handle` returns true when it did something;
 * else the navigator goes back as ever.
 */
export function useBack(handle: () => boolean, {isWindow = false} = {}) {
  const isOverScreens = useContext(NavigationContext) === undefined
  const isFocused = useIsFocused()
  const heard = useEffectEvent(handle)
  const order = isOverScreens ? 'overScreens' : isWindow ? 'window' : 'screen'
  useEffect(() => {
    if (isFocused) return listenToBack(BackOrder[order], () => heard())
  }, [isFocused, order])
}
