import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'

/** A keyboard's Escape stands for Android's Back; the browser's own Back is the navigator's. */
export function useBack(handle: () => boolean) {
  const isFocused = useIsFocused()
  const heard = useEffectEvent(handle)
  useEffect(() => {
    if (!isFocused) return
    const press = (event: KeyboardEvent) => {
      if (event.key === 'Escape') heard()
    }
    addEventListener('keydown', press)
    return () => removeEventListener('keydown', press)
  }, [isFocused])
}
