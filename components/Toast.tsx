import {ActivityIndicator, StyleSheet, Text, View} from 'react-native'
import {useMessages} from '@/core/dialogs'
import {Icon} from './Icon'
import {color, font, gap, radius} from './theme'

const icons = {success: 'ios-checkmark-circle-outline', fail: 'ios-close-circle-outline'} as const

/** What `toast` says: the newest message, else that something is loading. Taps go through it. */
export function Toast() {
  const message = useMessages(({said, loading}) => said ?? loading.at(-1))
  if (!message) return null
  const {kind, text} = message
  // Some texts bring a sign of their own, which not every font has: the icon takes its place.
  const [, ownSign, words] = text.match(/^(❌?)(.*)$/s)!
  return (
    <View style={styles.place} pointerEvents="none" role={kind === 'fail' ? 'alert' : 'status'}>
      <View style={[styles.box, kind !== 'info' && styles.tallBox]}>
        {kind !== 'info' &&
          (kind === 'loading' ? (
            <ActivityIndicator color="#fff" size={32} />
          ) : (
            <Icon name={icons[kind]} size={36} color="#fff" />
          ))}
        <Text style={styles.text}>
          {ownSign && <Text style={styles.hidden}>{ownSign}</Text>}
          {words}
        </Text>
      </View>
    </View>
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
