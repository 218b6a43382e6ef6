import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'

interface RefreshProps {
  refreshing: boolean
  onRefresh?: () => void
  /** A scroll view hands itself and its style over: this control goes around it. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** How far the finger must pull, and how far the list stays down while it loads. */
const enough = 60
const resting = 48

/** Pull to refresh for browsers, which have none of their own. */
export function RefreshControl({refreshing, onRefresh, children, style}: RefreshProps) {
  const frame = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const refresh = useEffectEvent(() => onRefresh?.())

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    let startY: number | undefined
    let distance = 0

    const start = (event: TouchEvent) => {
      const scroller = element.lastElementChild
      startY = scroller && scroller.scrollTop <= 0 ? event.touches[0]?.clientY : undefined
    }
    const move = (event: TouchEvent) => {
      if (startY === undefined) return
      distance = Math.max(0, (event.touches[0]!.clientY - startY) / 2)
      if (distance > 0) event.preventDefault()
      setPulled(distance)
    }
    const end = () => {
      if (distance >= enough) refresh()
      startY = undefined
      distance = 0
      setPulled(0)
    }
    element.addEventListener('touchstart', start, {passive: true})
    element.addEventListener('touchmove', move, {passive: false})
    element.addEventListener('touchend', end)
    element.addEventListener('touchcancel', end)
    return () => {
      element.removeEventListener('touchstart', start)
      element.removeEventListener('touchmove', move)
      element.removeEventListener('touchend', end)
      element.removeEventListener('touchcancel', end)
    }
  }, [])

  const room = refreshing ? resting : pulled
  return (
    <View ref={frame} style={[styles.frame, style]}>
      <View style={{height: room}}>
        {room > 0 && (
          <ActivityIndicator
            style={styles.sign}
            color="#999"
            accessibilityLabel="正在刷新"
            animating={refreshing || pulled >= enough}
            hidesWhenStopped={false}
          />
        )}
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {flex: 1, overflow: 'hidden'},
  sign: {flex: 1},
})
