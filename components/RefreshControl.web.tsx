import {type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react'
import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {color} from './theme'

interface RefreshProps {
  refreshing: boolean
  onRefresh?: () => void
  tintColor?: string
  /** A scroll view hands itself and its style over: this control goes around it. */
  children?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** How far the finger must pull, and how far the list stays down while it loads. */
const enough = 60
const resting = 48

/** Pull to refresh for browsers, which have none of their own. */
export function RefreshControl(props: RefreshProps) {
  const {refreshing, onRefresh, tintColor = color.faint, children, style} = props
  const frame = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const refresh = useEffectEvent(() => onRefresh?.())

  useEffect(() => {
    const element = frame.current as unknown as HTMLElement
    let startY: number | undefined
    let distance = 0

    const start = (y: number) => {
      const scroller = element.lastElementChild
      startY = scroller && scroller.scrollTop <= 0 ? y : undefined
    }
    const pull = (y: number) => {
      if (startY === undefined) return false
      distance = Math.max(0, (y - startY) / 2)
      setPulled(distance)
      return distance > 0
    }
    const end = () => {
      if (distance >= enough) refresh()
      startY = undefined
      distance = 0
      setPulled(0)
    }

    const gone = new AbortController()
    const {signal} = gone
    element.addEventListener('touchstart', ({touches}) => start(touches[0].clientY), {
      passive: true,
      signal,
    })
    const follow = (event: TouchEvent) => {
      if (pull(event.touches[0].clientY)) event.preventDefault()
    }
    element.addEventListener('touchmove', follow, {passive: false, signal})
    element.addEventListener('touchend', end, {signal})
    element.addEventListener('touchcancel', end, {signal})
    // A mouse pulls, too, and may leave the list while it does.
    element.addEventListener('mousedown', ({clientY}) => start(clientY), {signal})
    addEventListener('mousemove', ({clientY}) => void pull(clientY), {signal})
    addEventListener('mouseup', end, {signal})
    return () => gone.abort()
  }, [])

  const room = refreshing ? resting : pulled
  return (
    <View ref={frame} style={[styles.frame, style]}>
      <View style={{height: room}}>
        {room > 0 && (
          <ActivityIndicator
            style={styles.sign}
            color={tintColor}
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
