import {useEffect, useState} from 'react'
import {ActivityIndicator, Animated, StyleSheet, Text, View} from 'react-native'
import {type Message, useMessages, useQuestions} from '@/core/dialogs'
import {useIsAppHeld} from '@/core/hold'
import {Icon} from './Icon'
import {topInset} from './metrics'
import {color, font, gap, radius} from './theme'
import {useWindows} from './useWindow'

const icons = {success: 'ios-checkmark-circle-outline', fail: 'ios-close-circle-outline'} as const

/**
 * What `toast` says: the newest message, else that something is loading. Taps go through it. It
 * stands above an open window, and nothing loads while the user is being asked.
 */
export function Toast() {
  const isAsked = useQuestions(({open}) => open.length > 0)
  const isHeld = useIsAppHeld()
  const sign = useMessages(({loading}) => loading.at(-1)) ?? (isHeld ? lateSign : undefined)
  const message = useMessages(({said}) => said) ?? (isAsked ? undefined : sign)
  return message ? (
    <Box
      key={message.kind + message.text}
      {...message}
      isLate={message === lateSign}
      isHeld={isHeld}
    />
  ) : null
}

/** Shown when the app has been held for long and nothing else says that it is loading. */
const lateSign: Message = {kind: 'loading', text: '加载中...'}

/** Most answers come sooner: a sign that flashes up for them would only unsettle. */
const patience = 250

interface BoxProps extends Message {
  isLate: boolean
  isHeld: boolean
}

function Box({kind, text, isLate, isHeld}: BoxProps) {
  const isLoading = kind === 'loading'
  const hasWindow = useWindows(({count}) => count > 0)
  const [shown] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const delay = isLate ? 4 * patience : isLoading ? patience : 0
    Animated.timing(shown, {toValue: 1, duration: 120, delay, useNativeDriver: true}).start()
  }, [shown, isLoading, isLate])
  // Some texts bring a sign of their own, which not every font has: the icon takes its place.
  const [, ownSign, words] = text.match(/^(❌?)(.*)$/s)!
  return (
    <Animated.View
      style={[styles.place, hasWindow && styles.high, {opacity: shown}]}
      pointerEvents="none"
      role={kind === 'fail' ? 'alert' : 'status'}
    >
      <View style={[styles.box, kind !== 'info' && styles.tallBox]}>
        {kind === 'info' ? null : isLoading || isHeld ? (
          // After a failure the screen is still loading what is true.
          <ActivityIndicator color="#fff" size="large" />
        ) : (
          <Icon name={icons[kind]} size={36} color="#fff" />
        )}
        <Text style={styles.text}>
          {ownSign && <Text style={styles.hidden}>{ownSign}</Text>}
          {words}
        </Text>
      </View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    inset: 0,
    zIndex: 15,
    padding: gap.xl,
    alignItems: 'center',
    justifyContent: 'center',
  },
  high: {justifyContent: 'flex-start', paddingTop: topInset + gap.l},
  box: {
    maxWidth: 280,
    paddingHorizontal: gap.l,
    paddingVertical: gap.m,
    borderRadius: radius.m,
    backgroundColor: color.toast,
    alignItems: 'center',
    gap: gap.s,
  },
  tallBox: {minWidth: 112, paddingVertical: gap.l},
  text: {textAlign: 'center', fontSize: font.m, lineHeight: 21, color: '#fff'},
  hidden: {fontSize: 1, color: 'transparent'},
})
