import {Children, type ReactNode, useEffect, useEffectEvent, useRef, useState} from 'react'
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'

interface CarouselProps {
  /** One page each. */
  children: ReactNode
  /** Gives the height; the width is the parent's unless it says otherwise. */
  style: StyleProp<ViewStyle>
  /** Turns by itself after so many milliseconds. */
  every?: number
  /** The page to begin with, from 0. */
  start?: number
  /** Buttons at both sides. */
  hasArrows?: boolean
}

/** Pages that are swiped sideways and go round without an end. */
export function Carousel({children, style, every, start = 0, hasArrows}: CarouselProps) {
  const pages = Children.toArray(children)
  const count = pages.length
  const isRound = count > 1
  const scroller = useRef<ScrollView>(null)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)
  const [{width, height}, setSize] = useState({width: 0, height: 0})
  const [current, setCurrent] = useState(start)

  // The last page stands once more before the first one and the first one behind the last.
  const show = (page: number, animated: boolean) =>
    scroller.current?.scrollTo({x: (isRound ? page + 1 : page) * width, animated})

  const showFirst = useEffectEvent(() => show(Math.min(start, Math.max(0, count - 1)), false))
  useEffect(() => {
    if (width > 0) showFirst()
  }, [width, count])

  const turn = useEffectEvent(() => isHeld.current || show(current + 1, true))
  useEffect(() => {
    if (!every || !isRound || !width) return
    const timer = setInterval(() => turn(), every)
    return () => clearInterval(timer)
  }, [every, isRound, width, current])

  const scroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isRound || !width) return
    const place = nativeEvent.contentOffset.x / width
    const page = Math.round(place) - 1
    const real = (page + count) % count
    setCurrent(real)
    clearTimeout(settling.current)
    settling.current = setTimeout(() => {
      const isAtRest = Math.abs(place - Math.round(place)) < 0.02
      if (isAtRest && !isHeld.current && page !== real) show(real, false)
    }, 80)
  }
  useEffect(() => () => clearTimeout(settling.current), [])

  const round = isRound ? [pages[count - 1], ...pages, pages[0]] : pages
  return (
    <View style={style} onLayout={({nativeEvent}) => setSize(nativeEvent.layout)}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={scroll}
        onTouchStart={() => (isHeld.current = true)}
        onTouchEnd={() => (isHeld.current = false)}
        onTouchCancel={() => (isHeld.current = false)}
      >
        {width > 0 &&
          round.map((page, index) => (
            <View
              key={index}
              style={{width, height}}
              aria-hidden={isRound && index !== current + 1}
            >
              {page}
            </View>
          ))}
      </ScrollView>
      {isRound && (
        <View style={styles.dots} pointerEvents="none">
          {pages.map((_, index) => (
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
      {isRound && hasArrows && (
        <>
          <Button
            style={[styles.arrow, styles.left]}
            onPress={() => show(current - 1, true)}
            aria-label="上一张"
          >
            <Icon name="ios-arrow-back" size={20} color="#fff" />
          </Button>
          <Button
            style={[styles.arrow, styles.right]}
            onPress={() => show(current + 1, true)}
            aria-label="下一张"
          >
            <Icon name="ios-arrow-forward" size={20} color="#fff" />
          </Button>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dots: {
    position: 'absolute',
    bottom: 10,
    left: 0,
    right: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 6,
  },
  // Light, with a shadow of their own: they must show on every picture.
  dot: {
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(255,255,255,0.55)',
    boxShadow: '0 0 3px rgba(0,0,0,0.5)',
  },
  currentDot: {width: 14, backgroundColor: '#fff'},
  arrow: {
    position: 'absolute',
    top: '50%',
    width: 32,
    height: 32,
    marginTop: -16,
    borderRadius: 16,
    backgroundColor: 'rgba(0,0,0,0.3)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  left: {left: 8},
  right: {right: 8},
})
