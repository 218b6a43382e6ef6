import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Icon} from '@/components/Icon'
import {KeyboardScroll} from '@/components/KeyboardScroll'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'

interface EntryPageProps {
  title: string
  advice: string
  children: ReactNode
}

/** A page of entry fields with what the user should know first. */
export function EntryPage({title, advice, children}: EntryPageProps) {
  return (
    <Screen title={title}>
      <KeyboardScroll style={styles.page}>
        <View style={styles.advice}>
          <Icon name="ios-information-circle" size={18} color={color.brand} />
          <Text style={styles.text}>{advice}</Text>
        </View>
        {children}
      </KeyboardScroll>
    </Screen>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: color.card},
  advice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    padding: gap.m,
    paddingTop: gap.l,
    paddingBottom: gap.xs,
  },
  text: {flex: 1, fontSize: font.m, color: color.soft},
})
