import {isValidElement, type ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Card} from './Card'
import {PhoneNumber} from './InfoCard'
import {color, font, gap} from './theme'

export type Fact = readonly [label: string, value: ReactNode]

interface FactsProps {
  facts: readonly Fact[]
  /** Where there is little room, values begin right behind their labels. */
  isTight?: boolean
}

/** What is known of something, a line each. */
export const Facts = ({facts, isTight}: FactsProps) =>
  facts.map(([label, value]) => (
    <View key={label} style={styles.fact}>
      <Text style={[styles.label, !isTight && styles.column]}>{label}</Text>
      {isValidElement(value) ? value : <Text style={styles.value}>{value}</Text>}
    </View>
  ))

/** A fact that is dialled when pressed. */
export const phoneFact = (number: string): Fact => [
  '电话：',
  <PhoneNumber key="number" number={number} style={styles.number} />,
]

interface FactRowProps {
  facts: readonly Fact[]
  onPress?: () => void
  /** Sets the row apart from the others, as a locked one. */
  isTinted?: boolean
  /** What stands at the right end, such as a badge. */
  children?: ReactNode
}

/** A record in a list, told by its facts. */
export const FactRow = ({facts, onPress, isTinted, children}: FactRowProps) => (
  <Card style={[styles.row, isTinted && styles.tinted]} onPress={onPress}>
    <View style={styles.facts}>
      <Facts facts={facts} />
    </View>
    <View style={styles.side}>{children}</View>
  </Card>
)

const styles = StyleSheet.create({
  row: {padding: gap.m, flexDirection: 'row', gap: gap.s},
  tinted: {backgroundColor: color.locked},
  facts: {flex: 1, gap: gap.xs},
  fact: {flexDirection: 'row'},
  label: {fontSize: font.m, lineHeight: 20, color: color.soft},
  column: {minWidth: 76},
  value: {flex: 1, minWidth: 0, fontSize: font.m, lineHeight: 20, color: color.text},
  number: {fontSize: font.m, lineHeight: 20},
  side: {alignItems: 'flex-end', gap: gap.s},
})
