import {memo} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import Svg, {Path} from 'react-native-svg'
import {Icon} from '../Icon'
import type {Tile} from './land'
import {tileSize} from './mercator'
import {namesOn} from './names'
import {shapesOn} from './shapes'
import type {Camera} from './useCamera'

interface Props {
  camera: Camera
  width: number
  height: number
}

/** The land in square tiles. A moving map moves one sheet; the tiles on it stay as they are. */
export function Ground({camera, width, height}: Props) {
  const zoom = Math.round(camera.zoom)
  const scale = 2 ** (camera.zoom - zoom)
  const [x, y] = [camera.x * 2 ** zoom, camera.y * 2 ** zoom]
  // Positions on the sheet count from a tile near by: browsers lose track of far-off pixels.
  const [left, top] = [x, y].map(middle => Math.floor(middle / 16) * 16)
  const tiles = around(x, width / 2 / tileSize / scale).flatMap(column =>
    around(y, height / 2 / tileSize / scale).map(row => ({
      tile: {zoom, column, row},
      key: `${zoom}/${column}/${row}`,
      place: {left: (column - left) * tileSize, top: (row - top) * tileSize},
    })),
  )
  const side = tileSize * scale
  const transform = [{translateX: (left - x) * side}, {translateY: (top - y) * side}, {scale}]
  return (
    <View aria-hidden style={[styles.sheet, {transform}]}>
      {tiles.map(({tile, key, place}) => (
        <View key={key} style={[styles.tile, place]}>
          <Shapes {...tile} />
        </View>
      ))}
      {tiles.map(({tile, key, place}) => (
        <View key={`names ${key}`} style={[styles.tile, place]}>
          <Names {...tile} scale={scale} />
        </View>
      ))}
    </View>
  )
}

const around = (middle: number, reach: number) => {
  const first = Math.floor(middle - reach)
  return Array.from({length: Math.floor(middle + reach) - first + 1}, (_, i) => first + i)
}

/** One pixel wider than its place, or fine lines would show between the tiles. */
const Shapes = memo(function Shapes(tile: Tile) {
  return (
    <Svg width={tileSize + 1} height={tileSize + 1}>
      {shapesOn(tile).map(({path, fill = 'none', stroke, width}, i) => (
        <Path
          key={i}
          d={path}
          fill={fill}
          stroke={stroke}
          strokeWidth={width}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  )
})

/** Names keep their size while the ground below them grows. */
const Names = memo(function Names({scale, ...tile}: Tile & {scale: number}) {
  return namesOn(tile).map(({text, x, y, kind, turn = 0, icon, tint}) => (
    <View
      key={`${x} ${y}`}
      style={[
        styles.name,
        {left: x - 60, top: y - 30, transform: [{scale: 1 / scale}, {rotate: `${turn}deg`}]},
      ]}
    >
      {icon && (
        <View style={[styles.icon, {backgroundColor: tint}]}>
          <Icon name={icon} size={9} color="#fff" />
        </View>
      )}
      <Text style={[styles.text, styles[kind]]}>{text}</Text>
    </View>
  ))
})

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    left: '50%',
    top: '50%',
    width: 0,
    height: 0,
    transformOrigin: 'top left',
  },
  tile: {position: 'absolute', width: tileSize, height: tileSize},
  name: {
    position: 'absolute',
    width: 120,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: {
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: {textAlign: 'center', textShadowColor: '#fff', textShadowRadius: 2},
  shop: {fontSize: 10, lineHeight: 14, color: '#7a7f87'},
  village: {fontSize: 12, color: '#5d6670'},
  town: {fontSize: 14, fontWeight: 'bold', color: '#3d4650'},
  road: {fontSize: 10, lineHeight: 12, color: '#9a927f'},
})
