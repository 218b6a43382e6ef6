import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Button} from '@/components/Button'
import {bottomInset} from '@/components/metrics'
import type {Again} from '@/components/Retry'
import {color, font, gap} from '@/components/theme'

interface SumBarProps {
  /** What the red end says, if there is one. Only it can be pressed. */
  button?: string
  onPress?: () => void
  /** The tab bar stands below it, and not the edge of the phone. */
  isInTab?: boolean
  /** Set while the sums are unknown because the request was lost: it stands there in their place. */
  retry?: Again
  /** The sums. */
  children: ReactNode
}

/** What has been gathered so far, at the foot of a catalogue, and the way there. */
export function SumBar({button, onPress, isInTab, retry, children}: SumBarProps) {
  return (
    <View style={[styles.bar, !isInTab && {paddingBottom: bottomInset}]}>
      <View style={styles.sums}>
        {typeof retry === 'function' ? (
          <Button onPress={retry} hitSlop={12}>
            <Text style={styles.lost}>加载失败，点击重试</Text>
          </Button>
        ) : (
          children
        )}
      </View>
      {button && (
        <Button style={styles.button} onPress={onPress}>
          <Text style={styles.text}>{button}</Text>
        </Button>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    backgroundColor: color.card,
  },
  sums: {
    flex: 1,
    height: 44,
    paddingLeft: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
  },
  button: {
    height: 44,
    paddingHorizontal: gap.xl,
    backgroundColor: color.brand,
    justifyContent: 'center',
  },
  lost: {fontSize: font.m, color: color.faint},
  text: {fontSize: font.l, fontWeight: 'bold', color: '#fff'},
})
