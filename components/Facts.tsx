import {isValidElement, type ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Card} from './Card'
import {PhoneNumber} from './InfoCard'
import {isNarrow} from './metrics'
import {color, font, gap} from './theme'

export type Fact = readonly [label: string, value: ReactNode, tint?: string]

/** One or more facts: as many stand side by side as there is room for. */
export type FactLine = Fact | readonly Fact[]

interface FactsProps {
  facts: readonly FactLine[]
  /** Where there is little room, values begin right behind their labels. */
  isTight?: boolean
}

const isFact = (line: FactLine): line is Fact => typeof line[0] === 'string'

const factsOf = (line: FactLine): readonly Fact[] => (isFact(line) ? [line] : line)

/** What is known of something, a line each. What isn't known has none. */
export function Facts({facts, isTight}: FactsProps) {
  const lines = facts
    .map(line => factsOf(line).filter(([, value]) => value != null && value !== ''))
    .filter(line => line.length > 0)
  // All values begin behind the longest label, also where a second fact has to take a line of its own.
  const longest = Math.max(...lines.map(([first]) => first![0].replaceAll(' ', '').length))
  const column = {minWidth: Math.max(76, longest * font.m)}
  return lines.map(line => (
    <View key={line[0]![0]} style={styles.line}>
      {line.map(([label, value, tint], index) => (
        <View key={label} style={[styles.fact, index < line.length - 1 && styles.half]}>
          <Text style={[styles.label, !isTight && (index === 0 || label.length > 4) && column]}>
            {label}
          </Text>
          {isValidElement(value) ? (
            value
          ) : (
            <Text style={[styles.value, tint !== undefined && {color: tint}]}>{value}</Text>
          )}
        </View>
      ))}
    </View>
  ))
}

/** A fact that is dialled when pressed. */
export const phoneFact = (number: string | null | undefined, label = '电话：'): Fact => [
  label,
  number && <PhoneNumber key="number" number={number} style={styles.number} />,
]

interface FactRowProps {
  facts: readonly FactLine[]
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
      <Facts facts={isNarrow && children ? facts.flatMap(factsOf) : facts} />
    </View>
    <View style={styles.side}>{children}</View>
  </Card>
)

const styles = StyleSheet.create({
  row: {padding: gap.m, flexDirection: 'row', gap: gap.s},
  tinted: {backgroundColor: color.locked},
  facts: {flex: 1, gap: gap.xs},
  line: {flexDirection: 'row', flexWrap: 'wrap', rowGap: gap.xs},
  fact: {maxWidth: '100%', flexDirection: 'row'},
  half: {minWidth: '50%', paddingRight: gap.s},
  label: {flexShrink: 0, fontSize: font.m, lineHeight: 20, color: color.soft},
  // A long number breaks before it runs into what stands beside it.
  value: {flexShrink: 1, minWidth: 0, fontSize: font.m, lineHeight: 20, color: color.text},
  number: {fontSize: font.m, lineHeight: 20},
  side: {alignItems: 'flex-end', gap: gap.s},
})
