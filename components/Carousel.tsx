import {
  Children,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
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
import {screenW} from './metrics'

interface CarouselProps {
  /** One page each. */
  children: ReactNode
  /** Gives the height. */
  style: StyleProp<ViewStyle>
  /** Turns by itself after so many milliseconds. */
  every?: number
  /** The page to begin with, from 0. */
  start?: number
  /** Buttons at both sides. */
  hasArrows?: boolean
}

/**
 * Pages as wide as the window, which are swiped sideways and go round without an end. They don't
 * wait to be measured: then they would come after all that stands below them.
 */
export function Carousel({children, style, every, start = 0, hasArrows}: CarouselProps) {
  const pages = Children.toArray(children)
  const count = pages.length
  const isRound = count > 1
  const scroller = useRef<ScrollView>(null)
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)
  const [current, setCurrent] = useState(start)

  // The last page stands once more before the first one and the first one behind the last.
  const placeOf = (page: number) => (isRound ? page + 1 : page) * screenW
  const show = (page: number, animated: boolean) =>
    scroller.current?.scrollTo({x: placeOf(page), animated})

  const first = placeOf(Math.min(start, Math.max(0, count - 1)))
  const begin = () => scroller.current?.scrollTo({x: first, animated: false})
  // A browser knows no `contentOffset`.
  useLayoutEffect(begin, [first])

  const turn = useEffectEvent(() => isHeld.current || show(current + 1, true))
  useEffect(() => {
    if (!every || !isRound) return
    const timer = setInterval(() => turn(), every)
    return () => clearInterval(timer)
  }, [every, isRound, current])

  const scroll = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (!isRound) return
    const place = nativeEvent.contentOffset.x / screenW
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
    <View style={style}>
      <ScrollView
        ref={scroller}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.full}
        contentContainerStyle={styles.full}
        scrollEventThrottle={16}
        contentOffset={{x: first, y: 0}}
        // Android scrolls no further than the pages reach that it has laid out so far.
        onContentSizeChange={begin}
        onScroll={scroll}
        // Browsers know touches only, an Android phone ends them when a drag begins.
        onTouchStart={() => (isHeld.current = true)}
        onTouchEnd={() => (isHeld.current = false)}
        onTouchCancel={() => (isHeld.current = false)}
        onScrollBeginDrag={() => (isHeld.current = true)}
        onScrollEndDrag={() => (isHeld.current = false)}
      >
        {round.map((page, index) => (
          <View key={index} style={styles.page} aria-hidden={isRound && index !== current + 1}>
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
  full: {height: '100%'},
  page: {width: screenW, height: '100%'},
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
