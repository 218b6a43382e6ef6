import {Children, isValidElement, type ReactNode} from 'react'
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

interface InfoRowProps {
  label: string
  /** A text, or whatever shows the value. */
  children?: ReactNode
}

export function InfoRow({label, children}: InfoRowProps) {
  // Texts and numbers, also several in a row, need a `Text` around them on a phone.
  const isText = !Children.toArray(children).some(isValidElement)
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      {isText ? <Text style={styles.value}>{children}</Text> : children}
    </View>
  )
}

interface SettingRowProps {
  label: string
  /** What has been set; `hint` stands there while nothing has. */
  children?: ReactNode
  hint?: string
  /** What sets it, if the user may. */
  setter?: ReactNode
}

/** A row whose value is set by a button beside it. */
export const SettingRow = ({label, children, hint, setter}: SettingRowProps) => (
  <InfoRow label={label}>
    <View style={styles.setting}>
      <Text style={[styles.value, !children && styles.hint]}>{children || hint}</Text>
      <View style={styles.setter}>{setter}</View>
    </View>
  </InfoRow>
)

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
        <Text style={styles.name}>{name}</Text>
        {number && <PhoneNumber number={number} />}
      </View>
    </InfoRow>
  )
}

/** `style` is that of the lines around it. */
export function PhoneNumber({number, style}: {number: string; style?: StyleProp<TextStyle>}) {
  return (
    <Button style={styles.phone} onPress={() => dial(number)} hitSlop={8}>
      <Text style={[styles.number, style]}>{number}</Text>
      <Icon name="ios-call" size={20} color={color.ok} />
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
  label: {minWidth: 96, fontSize: font.l, lineHeight: 22, color: color.soft},
  value: {flex: 1, minWidth: 0, fontSize: font.l, lineHeight: 22, color: color.text},
  hint: {color: color.hint},
  setting: {flex: 1, minHeight: 28, flexDirection: 'row', gap: gap.s},
  // Higher than a line of text, it stands level with the first one.
  setter: {marginVertical: -3},
  person: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.l},
  name: {fontSize: font.l, lineHeight: 22, color: color.text},
  phone: {flexDirection: 'row', alignItems: 'center', gap: gap.s},
  number: {fontSize: font.l, lineHeight: 22, color: color.text},
})
