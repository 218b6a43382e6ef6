import {Children, createContext, isValidElement, type ReactNode, useContext} from 'react'
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native'
import {dial} from '@/core/device/links'
import {Button} from './Button'
import {Card} from './Card'
import {Icon} from './Icon'
import {isNarrow} from './metrics'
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

const usualWidth = 96

/** How wide labels are. Cards with less room, as beside a rail or on a small phone, have smaller letters. */
export const LabelWidth = createContext(isNarrow ? 84 : usualWidth)

/** The letters of a card's rows. */
export const useRowText = () => (useContext(LabelWidth) < usualWidth ? styles.small : styles.text)

/** A text in a row that has a look of its own, in letters of the row's size. */
export const RowText = ({style, children}: {style?: StyleProp<TextStyle>; children: ReactNode}) => (
  <Text style={[useRowText(), style]}>{children}</Text>
)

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
  const minWidth = useContext(LabelWidth)
  if (parts.length === 0) return null
  return (
    <View style={[styles.row, minWidth < usualWidth && styles.lowRow]}>
      <RowText style={[styles.label, {minWidth}]}>{label}</RowText>
      {isText ? (
        <RowText style={[styles.value, tint !== undefined && {color: tint}]}>{children}</RowText>
      ) : (
        children
      )}
    </View>
  )
}

/** Stands in a card that has no rows to show. */
export const InfoNote = ({children}: {children: string}) => (
  <RowText style={styles.note}>{children}</RowText>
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
  if (!children && !hint && !setter) return null
  const value = (
    <RowText style={[styles.value, !children && styles.hint]}>{children || hint || '暂无'}</RowText>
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
  return (
    <InfoRow label={label}>
      <View style={styles.person}>
        <RowText>{name}</RowText>
        {number && <PhoneNumber number={number} />}
      </View>
    </InfoRow>
  )
}

/** `style` is that of the lines around it. */
export function PhoneNumber({number, style}: {number: string; style?: StyleProp<TextStyle>}) {
  // Another number may stand in the next row.
  const hitSlop = useContext(LabelWidth) < usualWidth ? 6 : 8
  return (
    <Button style={styles.phone} onPress={() => dial(number)} hitSlop={hitSlop}>
      <RowText style={style}>{number}</RowText>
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
  label: {color: color.soft},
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
