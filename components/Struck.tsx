import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import {color, font} from './theme'

/** A former price, crossed out. */
export const Struck = ({size = font.s, children}: {size?: number; children: ReactNode}) => (
  <Text style={[styles.text, {fontSize: size}]}>{children}</Text>
)

const styles = StyleSheet.create({
  text: {color: color.faint, textDecorationLine: 'line-through'},
})
