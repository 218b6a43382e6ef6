import {isValidElement} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {PhoneNumber} from '@/components/InfoCard'
import {color, font} from '@/components/theme'
import type {Fact} from '@/parts/orders/OrderRow'

/** What is known of a store or a cook, in lines that fit beside a picture or over a marker. */
export const FactLines = ({facts}: {facts: readonly Fact[]}) =>
  facts.map(([label, value]) =>
    isValidElement(value) ? (
      <View key={label} style={styles.row}>
        <Text style={styles.line}>{label}</Text>
        {value}
      </View>
    ) : (
      <Text key={label} style={styles.line}>
        {label}
        <Text style={styles.value}>{value}</Text>
      </Text>
    ),
  )

/** A fact that is dialled when pressed. */
export const phoneFact = (number: string): Fact => [
  '电话：',
  <PhoneNumber key="number" number={number} style={[styles.line, styles.value]} />,
]

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  line: {fontSize: font.m, lineHeight: 21, color: color.soft},
  value: {color: color.text},
})
