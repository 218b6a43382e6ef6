import type {ReactNode} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {remoteImages} from './remoteImages'
import {color, font, gap} from './theme'

interface EmptyProps {
  text?: string
  /** What the user can do about it. */
  children?: ReactNode
}

/** Stands where there is nothing to show. */
export const Empty = ({text, children}: EmptyProps) => (
  <View style={styles.place}>
    <Image source={remoteImages.noData} style={styles.picture} />
    {text && <Text style={styles.text}>{text}</Text>}
    {children}
  </View>
)

const styles = StyleSheet.create({
  place: {flexGrow: 1, paddingVertical: 80, alignItems: 'center', gap: gap.m},
  picture: {width: 120, height: 120},
  text: {fontSize: font.m, color: color.faint},
})
