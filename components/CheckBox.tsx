import type {ReactNode} from 'react'
import {Image, type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native'
import {Button} from './Button'
import {remoteImage} from './remoteImages'
import {color, font, gap} from './theme'

interface CheckBoxProps {
  checked: boolean
  onChange: (checked: boolean) => void
  /** What it is called where no text stands beside it. */
  label?: string
  style?: StyleProp<ViewStyle>
  /** Stands beside the tick and takes taps for it. */
  children?: ReactNode
}

const ticked = remoteImage('ic_selected.png')
const empty = remoteImage('ic_defult.png')

export function CheckBox({checked, onChange, label, style, children}: CheckBoxProps) {
  return (
    <Button
      role="checkbox"
      aria-checked={checked}
      aria-label={label}
      style={[styles.row, style]}
      hitSlop={12}
      onPress={() => onChange(!checked)}
    >
      <Image source={checked ? ticked : empty} style={styles.tick} />
      {typeof children === 'string' ? <Text style={styles.text}>{children}</Text> : children}
    </Button>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  tick: {width: 20, height: 20},
  text: {fontSize: font.m, color: color.text},
})
