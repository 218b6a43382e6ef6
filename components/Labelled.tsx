import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {color, font, gap} from './theme'

/** Something under its label, where a row has no room for it. */
export const Labelled = ({label, children}: {label: string; children: ReactNode}) => (
  <View style={styles.block}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
)

const styles = StyleSheet.create({
  block: {gap: gap.s},
  label: {fontSize: font.m, color: color.text},
})
