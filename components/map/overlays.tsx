import {createContext, useContext, useId} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import Svg, {Circle as Disc, Path} from 'react-native-svg'
import type {Point} from '@/core/device/map'
import {Icon, type IconName} from '../Icon'
import {color, font, gap, radius} from '../theme'
import {metresPerPixel, project, worldSize} from './mercator'
import type {CalloutProps, CircleProps, MarkerProps} from './props'
import type {Camera} from './useCamera'

export interface Board {
  camera: Camera
  /** The marker whose callout is open. */
  opened?: string
  open: (marker?: string) => void
  /** Moves the map until a callout of this size over a point shows whole. */
  makeRoom: (point: Point, width: number, height: number) => void
}

/** What markers and circles know of the map that they lie on. */
export const BoardContext = createContext<Board>(undefined!)

export const isKnown = (point?: Point): point is Point =>
  point !== undefined && isFinite(point.latitude) && isFinite(point.longitude)

/** Where a point lies, in pixels from the middle of the map. */
export function fromMiddle({x, y, zoom}: Camera, point: Point) {
  const spot = project(point)
  return {x: (spot.x - x) * worldSize(zoom), y: (spot.y - y) * worldSize(zoom)}
}

const shift = ({x, y}: {x: number; y: number}) => ({
  transform: [{translateX: x}, {translateY: y}],
})

const images: Record<string, {tint: string; icon: IconName}> = {
  mark_1: {tint: '#f59a23', icon: 'md-ribbon'},
  mark_2: {tint: '#3a8ee6', icon: 'md-home'},
  icon_has_complete: {tint: '#2fb36d', icon: 'md-checkmark'},
}

export function Marker(props: MarkerProps) {
  const {coordinate, title, color: tint, image, onPress, onCalloutPress, children} = props
  const {camera, opened, open, makeRoom} = useContext(BoardContext)
  const id = useId()
  if (!isKnown(coordinate)) return null
  const isOpen = opened === id
  return (
    <View
      style={[styles.marker, isOpen && styles.opened, shift(fromMiddle(camera, coordinate))]}
      pointerEvents="box-none"
    >
      {children && isOpen && (
        <Pressable
          onPress={onCalloutPress}
          onLayout={({nativeEvent: {layout}}) => makeRoom(coordinate, layout.width, layout.height)}
        >
          {children}
        </Pressable>
      )}
      {!children && title && (
        <View style={styles.bubble} pointerEvents="none">
          <Text style={styles.title}>{title}</Text>
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        onPress={() => {
          open(id)
          onPress?.()
        }}
      >
        {image === 'flag' ? <Flag tint={tint} /> : <Pin {...(images[image ?? ''] ?? {tint})} />}
      </Pressable>
    </View>
  )
}

function Pin({tint = '#e74c3c', icon}: {tint?: string; icon?: IconName}) {
  return (
    <View style={styles.pin}>
      <Svg width={30} height={38} viewBox="0 0 30 38" style={styles.shape}>
        <Path
          d="M15 37C13 31 2 24 2 14A13 13 0 0 1 28 14C28 24 17 31 15 37Z"
          fill={tint}
          stroke="#fff"
          strokeWidth={1.5}
        />
        {!icon && <Disc cx={15} cy={14} r={5} fill="#fff" />}
      </Svg>
      {icon && <Icon name={icon} size={16} color="#fff" />}
    </View>
  )
}

/** Its pole stands on the point, so it flies to the right of the middle. */
const Flag = ({tint = '#e74c3c'}: {tint?: string}) => (
  <Svg width={48} height={34} viewBox="-24 0 48 34">
    <Path d="M0 3L21 9L0 17Z" fill={tint} stroke="#fff" strokeWidth={1} strokeLinejoin="round" />
    <Path d="M0 2V33" stroke={tint} strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
)

export const Callout = ({onPress, children}: CalloutProps) => (
  <Pressable style={styles.callout} disabled={!onPress} onPress={onPress}>
    {children}
  </Pressable>
)

export function Circle({center, radius, strokeWidth, strokeColor, fillColor}: CircleProps) {
  const {camera} = useContext(BoardContext)
  if (!isKnown(center)) return null
  const reach = radius / metresPerPixel(center.latitude, camera.zoom)
  return (
    <View
      pointerEvents="none"
      style={[
        styles.circle,
        {
          width: 2 * reach,
          height: 2 * reach,
          margin: -reach,
          borderRadius: reach,
          borderWidth: strokeWidth,
          borderColor: strokeColor,
          backgroundColor: fillColor,
        },
        shift(fromMiddle(camera, center)),
      ]}
    />
  )
}

/** The blue dot where the phone is. */
export function Here({point}: {point: Point}) {
  const {camera} = useContext(BoardContext)
  return (
    <View
      pointerEvents="none"
      accessibilityLabel="我的位置"
      style={[styles.circle, styles.halo, shift(fromMiddle(camera, point))]}
    >
      <View style={styles.dot} />
    </View>
  )
}

const markerWidth = 260
/** What a marker's picture and a little air take under its callout. */
export const pinRoom = 50

const styles = StyleSheet.create({
  marker: {
    position: 'absolute',
    left: '50%',
    bottom: '50%',
    width: markerWidth,
    marginLeft: -markerWidth / 2,
    alignItems: 'center',
    zIndex: 2,
  },
  opened: {zIndex: 3},
  pin: {width: 30, height: 38, paddingBottom: 10, alignItems: 'center', justifyContent: 'center'},
  shape: {position: 'absolute'},
  bubble: {
    marginBottom: gap.xs,
    paddingHorizontal: gap.s,
    paddingVertical: gap.xs,
    borderRadius: radius.s,
    backgroundColor: color.card,
    boxShadow: '0 1px 6px rgba(0,0,0,0.25)',
  },
  title: {fontSize: font.s, color: color.text, textAlign: 'center'},
  callout: {
    marginBottom: gap.xs,
    borderRadius: radius.m,
    backgroundColor: color.card,
    boxShadow: '0 2px 10px rgba(0,0,0,0.25)',
  },
  circle: {position: 'absolute', left: '50%', top: '50%', zIndex: 1},
  halo: {
    width: 44,
    height: 44,
    margin: -22,
    borderRadius: 22,
    backgroundColor: 'rgba(45,127,249,0.18)',
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 3,
    borderColor: '#fff',
    backgroundColor: '#2d7ff9',
    boxShadow: '0 1px 4px rgba(0,0,0,0.3)',
  },
})
