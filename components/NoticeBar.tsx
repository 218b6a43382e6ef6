import {useEffect, useState} from 'react'
import {Animated, Easing, ScrollView, StyleSheet, Text, View} from 'react-native'
import {Button} from './Button'
import {Icon} from './Icon'
import {color, font, gap} from './theme'

interface NoticeBarProps {
  text: string
  /** What pressing the bar leads to, said at its right end. */
  action?: string
  onPress?: () => void
  /** Who has read it can close it. */
  isClosable?: boolean
}

/** One line on a yellow band. A text that doesn't fit runs through. */
export function NoticeBar({text, action, onPress, isClosable}: NoticeBarProps) {
  const [isClosed, setClosed] = useState(false)
  if (isClosed) return null
  return (
    <Button style={styles.bar} onPress={onPress}>
      <Icon name="ios-volume-high" size={16} color={color.brand} />
      <RunningText text={text} />
      {action ? <Text style={styles.action}>{action}</Text> : null}
      {onPress && <Icon name="ios-arrow-forward" size={14} color={color.brand} />}
      {isClosable && (
        <Button onPress={() => setClosed(true)} aria-label="关闭" hitSlop={14}>
          <Icon name="md-close" size={18} color={color.brand} />
        </Button>
      )}
    </Button>
  )
}

const space = 48
const millisecondsPerPoint = 25

function RunningText({text}: {text: string}) {
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const [shift] = useState(() => new Animated.Value(0))
  const isLong = room > 0 && length > room

  useEffect(() => {
    if (!isLong) return
    const way = length + space
    const run = Animated.loop(
      Animated.timing(shift, {
        toValue: -way,
        duration: way * millisecondsPerPoint,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    )
    run.start()
    return () => {
      run.stop()
      shift.setValue(0)
    }
  }, [isLong, length, shift])

  return (
    // Only inside a scroll view a text is as wide as it would like to be.
    <ScrollView
      horizontal
      scrollEnabled={false}
      showsHorizontalScrollIndicator={false}
      style={styles.room}
      onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.run, {transform: [{translateX: shift}]}]}>
        <View onLayout={({nativeEvent}) => setLength(nativeEvent.layout.width)}>
          <Text style={styles.text}>{text}</Text>
        </View>
        {isLong && (
          <Text style={styles.text} aria-hidden>
            {text}
          </Text>
        )}
      </Animated.View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: 36,
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: '#fffbe6',
  },
  room: {flex: 1},
  run: {flexDirection: 'row', alignItems: 'center', gap: space},
  text: {fontSize: font.s, color: color.brand},
  action: {fontSize: font.s, fontWeight: 'bold', color: color.brand},
})
