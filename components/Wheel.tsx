import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import {color, font} from './theme'

interface WheelProps {
  rows: string[]
  /** The row in the middle. */
  index: number
  /** Hears each row that comes by the middle while the wheel turns. */
  onPass: (index: number) => void
  /** The wheel has come to rest on another row, or a row was pressed. */
  onTurn: (index: number) => void
}

const rowHeight = 40
const rowsAround = 3

/** One column of a picker: rows that turn behind a window and rest with one in the middle. */
export function Wheel({rows, index, onPass, onTurn}: WheelProps) {
  const scroller = useRef<ScrollView>(null)
  const place = useRef(index * rowHeight)
  const stopping = useRef<ReturnType<typeof setTimeout>>(undefined)
  const isHeld = useRef(false)
  const [rest, setRest] = useState({row: index})

  const turn = useEffectEvent((row: number) => row !== index && onTurn(row))
  useEffect(() => void turn(rest.row), [rest])

  const goTo = (row: number) => {
    scroller.current?.scrollTo({y: row * rowHeight, animated: false})
    // The scroll view tells of it later, perhaps after "确定".
    place.current = row * rowHeight
    onPass(row)
  }
  const follow = useEffectEvent(goTo)
  useEffect(() => follow(index), [index, rows.length])
  useEffect(() => () => clearTimeout(stopping.current), [])

  const middle = () => Math.min(rows.length - 1, Math.max(0, Math.round(place.current / rowHeight)))
  const stopSoon = () => {
    clearTimeout(stopping.current)
    stopping.current = setTimeout(() => {
      if (isHeld.current) return
      const row = middle()
      // Phones stop at a row by themselves, browsers anywhere.
      const isBetween = Math.abs(place.current - row * rowHeight) > 1
      if (isBetween) scroller.current?.scrollTo({y: row * rowHeight, animated: true})
      else setRest({row})
    }, 80)
  }
  const hold = () => void (isHeld.current = true)
  const release = () => {
    isHeld.current = false
    stopSoon()
  }

  return (
    <View style={styles.wheel}>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        contentOffset={{x: 0, y: index * rowHeight}}
        contentContainerStyle={styles.rows}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        // Android scrolls no further than the rows reach that it has laid out so far.
        onContentSizeChange={() => goTo(index)}
        onScroll={({nativeEvent}) => {
          place.current = nativeEvent.contentOffset.y
          onPass(middle())
          stopSoon()
        }}
        // Browsers know touches only, phones end them when a drag begins.
        onTouchStart={hold}
        onTouchEnd={release}
        onScrollBeginDrag={hold}
        onScrollEndDrag={release}
      >
        {rows.map((text, row) => (
          <Text
            key={row}
            role="option"
            aria-selected={row === index}
            style={[styles.row, row === index && styles.current]}
            numberOfLines={1}
            onPress={() => {
              // The pressed row may be the current one, on a wheel that has been turned off it.
              goTo(row)
              onTurn(row)
            }}
          >
            {text}
          </Text>
        ))}
      </ScrollView>
      <View style={[styles.shade, styles.above]} pointerEvents="none" />
      <View style={[styles.shade, styles.below]} pointerEvents="none" />
    </View>
  )
}

const styles = StyleSheet.create({
  wheel: {flex: 1, height: (2 * rowsAround + 1) * rowHeight},
  rows: {paddingVertical: rowsAround * rowHeight},
  row: {
    height: rowHeight,
    lineHeight: rowHeight,
    paddingHorizontal: 4,
    textAlign: 'center',
    fontSize: font.l,
    color: color.soft,
  },
  current: {color: color.text, fontWeight: 'bold'},
  shade: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: rowsAround * rowHeight,
    backgroundColor: 'rgba(255,255,255,0.2)',
    borderColor: color.line,
  },
  above: {top: 0, borderBottomWidth: 1},
  below: {bottom: 0, borderTopWidth: 1},
})
