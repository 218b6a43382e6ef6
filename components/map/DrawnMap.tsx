import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {Platform, StyleSheet, Text, View} from 'react-native'
import {Gesture, GestureDetector} from 'react-native-gesture-handler'
import {phone} from '@/core/device/phone'
import {settings} from '@/core/settings'
import {Button} from '../Button'
import {Icon, type IconName} from '../Icon'
import {color, font, gap, radius} from '../theme'
import {useWheel} from '../useWheel'
import {Ground} from './Ground'
import {metresPerPixel, unproject} from './mercator'
import {type Board, BoardContext, fromMiddle, Here, isKnown, pinRoom} from './overlays'
import type {MapProps} from './props'
import {approach, type Camera, drag, useCamera} from './useCamera'

/**
 * A map of our own drawing, for browsers and for builds without the map service. Its land is made up:
 * only the played phone shows any.
 */
export function DrawnMap(props: MapProps) {
  const {center, zoomLevel = 16, onStatusChange, onClick, scrollDisabled, zoomDisabled} = props
  const {camera, isMoving, isOwn, hold, shift, throwOn, release, glide} = useCamera(
    isKnown(center) ? center : settings.defaultPlace,
    zoomLevel,
  )
  const [{width, height}, setSize] = useState({width: 0, height: 0})
  const [opened, setOpened] = useState<string>()

  const report = useEffectEvent(() => {
    if (!isOwn) onStatusChange?.({center: unproject(camera)})
  })
  useEffect(() => {
    if (!isMoving) report()
  }, [isMoving])

  const view = useRef<View>(null)
  useWheel(view, ({distance, ...at}) => {
    if (!zoomDisabled) glide(now => approach(now, -distance / 200, at))
  })

  const fromCorner = (x: number, y: number) => ({x: x - width / 2, y: y - height / 2})
  const gestures = Gesture.Simultaneous(
    Gesture.Pan()
      .runOnJS(true)
      .enabled(!scrollDisabled)
      .averageTouches(true) // or Android would follow the last finger of two
      .minDistance(5)
      .onStart(hold)
      .onChange(({changeX, changeY}) => shift(now => drag(now, changeX, changeY)))
      .onEnd(({velocityX, velocityY}) => throwOn(now => drag(now, velocityX / 8, velocityY / 8)))
      .onFinalize(release),
    Gesture.Pinch()
      .runOnJS(true)
      .enabled(!zoomDisabled)
      .onStart(hold)
      .onChange(({scaleChange, focalX, focalY}) =>
        shift(now => approach(now, Math.log2(scaleChange), fromCorner(focalX, focalY))),
      )
      .onFinalize(release),
    Gesture.Tap()
      .runOnJS(true)
      .enabled(!zoomDisabled)
      .numberOfTaps(2)
      .maxDistance(30) // or two quick drags would count
      .onEnd(({x, y}) => glide(now => approach(now, 1, fromCorner(x, y)))),
    Gesture.Tap()
      .runOnJS(true)
      .maxDistance(10)
      .onEnd(({x, y}) => {
        setOpened(undefined)
        const at = fromCorner(x, y)
        onClick?.(unproject(drag(camera, -at.x, -at.y)))
      }),
  )

  const board: Board = {
    camera,
    opened,
    open: setOpened,
    makeRoom(point, calloutWidth, calloutHeight) {
      const at = fromMiddle(camera, point)
      const side = Math.max(0, Math.abs(at.x) + calloutWidth / 2 + gap.s - width / 2)
      const above = Math.max(0, calloutHeight + pinRoom - at.y - height / 2)
      if (side || above) glide(now => drag(now, -Math.sign(at.x) * side, above), true)
    },
  }
  return (
    <View
      ref={view}
      style={[styles.map, props.style ?? styles.whole]}
      onLayout={({nativeEvent: {layout}}) => setSize(layout)}
    >
      <GestureDetector gesture={gestures}>
        <View style={StyleSheet.absoluteFill}>
          {phone ? (
            <Ground camera={camera} width={width} height={height} />
          ) : (
            <Text style={styles.missing}>地图无法显示</Text>
          )}
        </View>
      </GestureDetector>
      <BoardContext value={board}>
        {props.locationEnabled && phone?.position && <Here point={phone.position} />}
        {props.children}
      </BoardContext>
      {!props.scaleBarDisabled && <ScaleBar camera={camera} />}
      {!props.zoomControlsDisabled && (
        <View style={styles.buttons}>
          <ZoomButton icon="md-add" label="放大" onPress={() => glide(now => approach(now, 1))} />
          <View style={styles.rule} />
          <ZoomButton
            icon="md-remove"
            label="缩小"
            onPress={() => glide(now => approach(now, -1))}
          />
        </View>
      )}
    </View>
  )
}

function ZoomButton({icon, label, onPress}: {icon: IconName; label: string; onPress: () => void}) {
  return (
    <Button style={styles.button} accessibilityLabel={label} onPress={onPress}>
      <Icon name={icon} size={20} color={color.soft} />
    </Button>
  )
}

/** The longest round distance that fits. */
function ScaleBar({camera}: {camera: Camera}) {
  const unit = metresPerPixel(unproject(camera).latitude, camera.zoom)
  const power = 10 ** Math.floor(Math.log10(80 * unit))
  const metres = power * (80 * unit >= 5 * power ? 5 : 80 * unit >= 2 * power ? 2 : 1)
  return (
    <View style={styles.scale} pointerEvents="none">
      <Text style={styles.metres}>{metres < 1000 ? `${metres}米` : `${metres / 1000}公里`}</Text>
      <View style={[styles.bar, {width: metres / unit}]} />
    </View>
  )
}

/** Browsers scroll what is merely hidden, as when a marker gets the focus. */
const overflow = Platform.select({web: 'clip' as 'hidden', default: 'hidden' as const})

const styles = StyleSheet.create({
  map: {overflow, backgroundColor: '#f5f3ee'},
  whole: {flex: 1},
  missing: {margin: gap.m, fontSize: font.m, color: color.faint},
  buttons: {
    position: 'absolute',
    right: gap.m,
    bottom: gap.xl,
    zIndex: 4,
    borderRadius: radius.s,
    backgroundColor: color.card,
    boxShadow: '0 1px 6px rgba(0,0,0,0.2)',
  },
  button: {width: 40, height: 40, alignItems: 'center', justifyContent: 'center'},
  rule: {height: 1, marginHorizontal: gap.s, backgroundColor: color.line},
  scale: {
    position: 'absolute',
    left: gap.s,
    bottom: gap.s,
    zIndex: 1,
    padding: gap.xs,
    borderRadius: radius.s,
    backgroundColor: 'rgba(255,255,255,0.7)',
  },
  metres: {fontSize: font.xs, color: color.soft},
  bar: {height: 5, borderWidth: 1, borderTopWidth: 0, borderColor: color.soft},
})
