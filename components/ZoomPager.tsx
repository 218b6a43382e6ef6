import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {
  ActivityIndicator,
  Animated,
  Image,
  StyleSheet,
  Text,
  useWindowDimensions,
  View,
} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import {bottomInset} from './metrics'
import {color, font, gap, radius} from './theme'
import {useWheel} from './useWheel'

const nearest = 4
const doubleTapScale = 2.5

const within = (low: number, high: number, value: number) => Math.min(high, Math.max(low, value))

/** A measure that the drawing follows: at once, or gliding. */
interface Track {
  drawn: Animated.Value
  get(): number
  set(next: number, isGliding?: boolean): void
}

function track(start: number): Track {
  const drawn = new Animated.Value(start)
  let now = start
  return {
    drawn,
    get: () => now,
    set(next, isGliding) {
      now = next
      if (isGliding) Animated.timing(drawn, {toValue: next, ...glide}).start()
      else drawn.setValue(next)
    },
  }
}

const glide = {duration: 220, useNativeDriver: false}

/** Where a finger goes: to the next page, down to close, or over a zoomed picture. */
type Way = 'across' | 'down' | 'picture'

/** Keeps a finger's way from one event to the next; no drawing depends on it. */
function followFinger() {
  let way: Way | undefined
  return {get: () => way, set: (next?: Way) => void (way = next)}
}

interface Size {
  width: number
  height: number
}

/** How a picture is looked at: its scale, and how far its middle is from the screen's. */
interface Look {
  scale: Track
  x: Track
  y: Track
}

interface ZoomPagerProps {
  urls: string[]
  /** The page shown first, or the nearest there is. */
  first: number
  onSwipeDown: () => void
}

/** Pictures side by side, each to be zoomed with two fingers, a double tap or the mouse wheel. */
export function ZoomPager({urls, first, onSwipeDown}: ZoomPagerProps) {
  const {width, height} = useWindowDimensions()
  const last = urls.length - 1
  const [page, setPage] = useState(() => within(0, Math.max(0, last), Math.round(first) || 0))
  const [scroll] = useState(() => track(page * width))
  const [drop] = useState(() => track(0))
  const [look] = useState((): Look => ({scale: track(1), x: track(0), y: track(0)}))
  const [way] = useState(followFinger)
  const [sizes, setSizes] = useState<Record<number, Size>>({})

  /** Shows the picture so, but never draws it away from the screen's edges. */
  function move(scale: number, x: number, y: number, isAnimated = false) {
    const size = sizes[page] ?? {width, height}
    const fit = scale * Math.min(width / size.width, height / size.height)
    const free = {
      x: Math.max(0, (size.width * fit - width) / 2),
      y: Math.max(0, (size.height * fit - height) / 2),
    }
    look.scale.set(scale, isAnimated)
    look.x.set(within(-free.x, free.x, x), isAnimated)
    look.y.set(within(-free.y, free.y, y), isAnimated)
  }

  /** Zooms so that what lies at x, y (from the middle) stays there. */
  function zoom(to: number, x: number, y: number, isAnimated = false) {
    const scale = within(1, nearest, to)
    const growth = scale / look.scale.get()
    move(scale, x - (x - look.x.get()) * growth, y - (y - look.y.get()) * growth, isAnimated)
  }

  function turnTo(next: number) {
    if (next !== page) move(1, 0, 0)
    setPage(next)
    scroll.set(next * width, true)
  }

  const pan = Gesture.Pan()
    .runOnJS(true)
    .averageTouches(true) // or Android would follow the last finger of two
    .onStart(({numberOfPointers}) =>
      way.set(numberOfPointers > 1 || look.scale.get() > 1 ? 'picture' : undefined),
    )
    .onChange(({translationX, translationY, changeX, changeY}) => {
      if (!way.get() && (translationX || translationY)) {
        way.set(Math.abs(translationX) > Math.abs(translationY) ? 'across' : 'down')
      }
      if (way.get() === 'picture') {
        move(look.scale.get(), look.x.get() + changeX, look.y.get() + changeY)
      } else if (way.get() === 'down') {
        drop.set(Math.max(0, translationY))
      } else {
        const isPastEnd = translationX > 0 ? page === 0 : page === last
        scroll.set(page * width - translationX / (isPastEnd ? 3 : 1))
      }
    })
    .onEnd(({translationX, translationY, velocityX, velocityY}) => {
      if (way.get() === 'across') {
        const pull = translationX + velocityX / 5
        const step = Math.abs(pull) > width / 2 ? -Math.sign(pull) : 0
        turnTo(within(0, last, page + step))
      } else if (way.get() === 'down') {
        if (translationY + velocityY / 5 > height / 5) onSwipeDown()
        else drop.set(0, true)
      }
    })
  const pinch = Gesture.Pinch()
    .runOnJS(true)
    .onChange(({scaleChange, focalX, focalY}) =>
      zoom(look.scale.get() * scaleChange, focalX - width / 2, focalY - height / 2),
    )
  const doubleTap = Gesture.Tap()
    .runOnJS(true)
    .numberOfTaps(2)
    .maxDistance(30) // or two quick swipes would count
    .onEnd(({x, y}) =>
      zoom(look.scale.get() > 1 ? 1 : doubleTapScale, x - width / 2, y - height / 2, true),
    )

  const view = useRef<View>(null)
  useWheel(view, ({distance, x, y}) => zoom(look.scale.get() * 2 ** (-distance / 300), x, y))

  const strip = {
    opacity: drop.drawn.interpolate({inputRange: [0, height], outputRange: [1, 0]}),
    transform: [{translateX: Animated.multiply(scroll.drawn, -1)}, {translateY: drop.drawn}],
  }
  return (
    <GestureDetector gesture={Gesture.Simultaneous(pan, pinch, doubleTap)}>
      <View ref={view} style={styles.pager}>
        <Animated.View style={[StyleSheet.absoluteFill, strip]}>
          {urls.map(
            (url, i) =>
              Math.abs(i - page) <= 1 && (
                <View key={i} style={[styles.page, {left: i * width, width, height}]}>
                  <Picture
                    url={url}
                    look={i === page ? look : undefined}
                    onSize={size => setSizes(known => ({...known, [i]: size}))}
                  />
                </View>
              ),
          )}
        </Animated.View>
        {last > 0 && (
          <Text style={styles.count}>
            {page + 1} / {urls.length}
          </Text>
        )}
      </View>
    </GestureDetector>
  )
}

interface PictureProps {
  url: string
  /** Only the current page's picture is zoomed. */
  look?: Look
  onSize: (size: Size) => void
}

function Picture({url, look, onSize}: PictureProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'lost'>('loading')
  const report = useEffectEvent(onSize)
  useEffect(() => {
    Image.getSize(
      url,
      (width, height) => {
        setState('shown')
        report({width, height})
      },
      () => setState('lost'),
    )
  }, [url])

  const zoomed = look && {
    transform: [{translateX: look.x.drawn}, {translateY: look.y.drawn}, {scale: look.scale.drawn}],
  }
  return (
    <>
      <Animated.Image source={{uri: url}} resizeMode="contain" style={[styles.picture, zoomed]} />
      {state === 'loading' && <ActivityIndicator color={color.card} />}
      {state === 'lost' && <Text style={styles.lost}>图片加载失败</Text>}
    </>
  )
}

const styles = StyleSheet.create({
  pager: {flex: 1, overflow: 'hidden'},
  page: {position: 'absolute', top: 0, alignItems: 'center', justifyContent: 'center'},
  picture: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  count: {
    position: 'absolute',
    bottom: gap.xl + bottomInset,
    alignSelf: 'center',
    paddingHorizontal: gap.m,
    borderRadius: radius.round,
    backgroundColor: 'rgba(0,0,0,0.25)',
    fontSize: font.m,
    lineHeight: 24,
    color: color.card,
  },
  lost: {fontSize: font.m, color: color.hint},
})
