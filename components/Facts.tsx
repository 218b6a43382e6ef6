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

/** What is known, line by line. */
const knownOf = (facts: readonly FactLine[]): (readonly Fact[])[] =>
  facts
    .map(line => factsOf(line).filter(([, value]) => value != null && value !== ''))
    .filter(line => line.length > 0)

/** What is known of something, a line each. What isn't known has none. */
export const Facts = ({facts, isTight}: FactsProps) => drawn(knownOf(facts), isTight)

function drawn(lines: (readonly Fact[])[], isTight?: boolean) {
  // All values begin behind the longest label, also where a second fact has to take a line of its own.
  const longest = Math.max(...lines.map(([first]) => first![0].replaceAll(' ', '').length))
  const column = {minWidth: Math.max(isNarrow ? 70 : 76, longest * font.m)}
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

/** The number of an order, a time or an address: on a small phone it fills a line. */
const isLong = (line: readonly Fact[]) =>
  line.some(([, value]) => typeof value === 'string' && value.length > 12)

/** From where to where the first short lines go. */
function shortIn(lines: (readonly Fact[])[]): [start: number, end: number] {
  const start = lines.findIndex(line => !isLong(line))
  const next = lines.findIndex((line, index) => index > start && isLong(line))
  return start < 0 || next < 0 ? [Math.max(start, 0), lines.length] : [start, next]
}

/** A record in a list, told by its facts. */
export function FactRow({facts, onPress, isTinted, children}: FactRowProps) {
  const known = knownOf(isNarrow && children ? facts.flatMap(factsOf) : facts)
  const lines = drawn(known)
  // Long facts have the row's whole width; what stands at its end goes beside short ones.
  const [start, end] = shortIn(known)
  return (
    <Card style={[styles.row, isTinted && styles.tinted]} onPress={onPress}>
      {lines.slice(0, start)}
      <View style={styles.split}>
        <View style={styles.facts}>{lines.slice(start, end)}</View>
        {children && <View style={styles.side}>{children}</View>}
      </View>
      {lines.slice(end)}
    </Card>
  )
}

const styles = StyleSheet.create({
  row: {padding: gap.m, gap: gap.xs},
  tinted: {backgroundColor: color.locked},
  split: {flexDirection: 'row', gap: gap.s},
  facts: {flex: 1, gap: gap.xs},
  line: {flexDirection: 'row', flexWrap: 'wrap', rowGap: gap.xs},
  fact: {maxWidth: '100%', flexDirection: 'row'},
  half: {minWidth: '50%', paddingRight: gap.s},
  label: {flexShrink: 0, fontSize: font.m, lineHeight: 20, color: color.soft},
  // A long number breaks before it runs into what stands beside it.
  value: {flexShrink: 1, minWidth: 0, fontSize: font.m, lineHeight: 20, color: color.text},
  number: {fontSize: font.m, lineHeight: 20},
  side: {alignItems: 'flex-end', gap: gap.xs},
})
