import {type RefObject, useEffect, useEffectEvent} from 'react'
import type {View} from 'react-native'
import type {WheelTurn} from './useWheel'

export function useWheel(view: RefObject<View | null>, onTurn: (turn: WheelTurn) => void) {
  const turn = useEffectEvent(onTurn)
  useEffect(() => {
    const element = view.current as unknown as HTMLElement
    const listen = (event: WheelEvent) => {
      event.preventDefault()
      const {left, top, width, height} = element.getBoundingClientRect()
      turn({
        distance: event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? 33 : 1),
        x: event.clientX - left - width / 2,
        y: event.clientY - top - height / 2,
      })
    }
    // React's own wheel handlers can't keep the page from scrolling.
    element.addEventListener('wheel', listen, {passive: false})
    return () => element.removeEventListener('wheel', listen)
  }, [view])
}
