import {Children, createContext, isValidElement, type ReactNode, useContext} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'
import {dial} from '@/core/device/links'
import {Button} from './Button'
import {Card} from './Card'
import {Icon} from './Icon'
import {color, font, gap} from './theme'

interface InfoCardProps {
  title?: string
  /** Buttons or a sum at the right end of the title. */
  side?: ReactNode
  onPress?: () => void
  children: ReactNode
}

/** What a record says about one matter, row by row. */
export function InfoCard({title, side, onPress, children}: InfoCardProps) {
  return (
    <Card style={styles.card} onPress={onPress}>
      {(title || side) && (
        <View style={styles.head}>
          <Text style={styles.title}>{title}</Text>
          {side}
        </View>
      )}
      {children}
    </Card>
  )
}

/** Around cards that have little room, as beside a rail: smaller letters and shorter labels. */
export const Narrow = createContext(false)

/** The letters of a card's rows. */
export const useRowText = () => (useContext(Narrow) ? styles.small : styles.text)

interface InfoRowProps {
  label: string
  /** The colour of its text: amounts have one. */
  tint?: string
  /** A text, or whatever shows the value. */
  children?: ReactNode
}

/** Without a value there is no row. */
export function InfoRow({label, tint, children}: InfoRowProps) {
  const parts = Children.toArray(children).filter(part => part !== '')
  // Texts and numbers, also several in a row, need a `Text` around them on a phone.
  const isText = !parts.some(isValidElement)
  const isNarrow = useContext(Narrow)
  const text = useRowText()
  if (parts.length === 0) return null
  return (
    <View style={[styles.row, isNarrow && styles.lowRow]}>
      <Text style={[text, styles.label, isNarrow && styles.shortLabel]}>{label}</Text>
      {isText ? (
        <Text style={[text, styles.value, tint !== undefined && {color: tint}]}>{children}</Text>
      ) : (
        children
      )}
    </View>
  )
}

/** Stands in a card that has no rows to show. */
export const InfoNote = ({children}: {children: string}) => (
  <Text style={[useRowText(), styles.note]}>{children}</Text>
)

interface SettingRowProps {
  label: string
  /** What has been set; `hint` stands there while nothing has. */
  children?: ReactNode
  hint?: string
  /** What sets it, if the user may. */
  setter?: ReactNode
}

/** A row whose value is set by a button beside it. What is missing and can't be set has none. */
export function SettingRow({label, children, hint, setter}: SettingRowProps) {
  const text = useRowText()
  if (!children && !hint && !setter) return null
  const value = (
    <Text style={[text, styles.value, !children && styles.hint]}>{children || hint || '暂无'}</Text>
  )
  return (
    <InfoRow label={label}>
      {setter ? (
        <View style={styles.setting}>
          {value}
          <View style={styles.setter}>{setter}</View>
        </View>
      ) : (
        value
      )}
    </InfoRow>
  )
}

/** A telephone number that is dialled when pressed. */
export function PhoneRow({label, number}: {label: string; number?: string | null}) {
  return <InfoRow label={label}>{number && <PhoneNumber number={number} />}</InfoRow>
}

/** Somebody with a name and, if it is known, a number to dial. */
export function PersonRow(props: {label: string; name?: string | null; number?: string | null}) {
  const {label, name, number} = props
  const text = useRowText()
  return (
    <InfoRow label={label}>
      <View style={styles.person}>
        <Text style={text}>{name}</Text>
        {number && <PhoneNumber number={number} />}
      </View>
    </InfoRow>
  )
}

/** `style` is that of the lines around it. */
export function PhoneNumber({number, style}: {number: string; style?: StyleProp<TextStyle>}) {
  const text = useRowText()
  // Another number may stand in the next row.
  const hitSlop = useContext(Narrow) ? 6 : 8
  return (
    <Button style={styles.phone} onPress={() => dial(number)} hitSlop={hitSlop}>
      <Text style={[text, style]}>{number}</Text>
      <View style={styles.call}>
        <Icon name="ios-call" size={20} color={color.ok} />
      </View>
    </Button>
  )
}

const styles = StyleSheet.create({
  card: {padding: gap.m},
  head: {
    marginBottom: gap.xs,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  row: {minHeight: 30, paddingVertical: gap.xs, flexDirection: 'row'},
  lowRow: {minHeight: 26, paddingVertical: 3},
  text: {fontSize: font.l, lineHeight: 22, color: color.text},
  small: {fontSize: font.m, lineHeight: 20, color: color.text},
  label: {minWidth: 96, color: color.soft},
  shortLabel: {minWidth: 70},
  value: {flex: 1, minWidth: 0},
  note: {paddingVertical: gap.xs, color: color.soft},
  hint: {color: color.hint},
  setting: {flex: 1, minHeight: 28, flexDirection: 'row', gap: gap.s},
  // Higher than a line of text, it stands level with the first one.
  setter: {marginVertical: -3},
  person: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.l},
  phone: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  // Higher than a line of text, it doesn't push the number down.
  call: {marginVertical: -4},
})
