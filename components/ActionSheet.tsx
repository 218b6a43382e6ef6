import {useEffect} from 'react'
import {Pressable, StyleSheet, Text, View} from 'react-native'
import {listenToBack} from '@/core/device/back'
import {useSheet} from '@/core/dialogs'
import {Button} from './Button'
import {bottomInset} from './metrics'
import {color, font, gap, radius} from './theme'

/** The ways that `choose` offers, over whatever screen asked. Stands once, at the app's root. */
export function ActionSheet() {
  const sheet = useSheet(state => state.sheet)
  useEffect(() => {
    if (!sheet) return
    return listenToBack(() => {
      sheet.answer()
      return true
    })
  }, [sheet])

  if (!sheet) return null
  const {title, options, answer} = sheet
  return (
    <View style={styles.window}>
      <Pressable style={styles.veil} onPress={() => answer()} focusable={false} aria-hidden />
      <View role="dialog" aria-modal aria-label={title} style={styles.sheet}>
        <Text style={styles.title}>{title}</Text>
        {options.map(option => (
          <Button key={option} style={styles.option} onPress={() => answer(option)}>
            <Text style={styles.text}>{option}</Text>
          </Button>
        ))}
        <Button style={[styles.option, styles.cancel]} onPress={() => answer()}>
          <Text style={styles.text}>取消</Text>
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0, justifyContent: 'flex-end'},
  veil: {position: 'absolute', inset: 0, backgroundColor: color.veil},
  sheet: {
    paddingBottom: bottomInset,
    borderTopLeftRadius: radius.l,
    borderTopRightRadius: radius.l,
    backgroundColor: color.card,
    overflow: 'hidden',
  },
  title: {padding: gap.m, textAlign: 'center', fontSize: font.s, color: color.faint},
  option: {
    height: 52,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: color.line,
    alignItems: 'center',
    justifyContent: 'center',
  },
  cancel: {borderTopWidth: gap.s, borderTopColor: color.page, height: 52 + gap.s},
  text: {fontSize: font.l, color: color.text},
})
