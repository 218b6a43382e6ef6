import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'

interface FoundPartnerProps {
  label: string
  name: string
  onAdd: () => void
  /** What else is known of it, row by row. */
  children: ReactNode
}

/** Somebody whom one can add to one's own partners. */
export const FoundPartner = ({label, name, onAdd, children}: FoundPartnerProps) => (
  <InfoCard>
    <View style={styles.head}>
      <View style={styles.name}>
        <InfoRow label={label}>{name}</InfoRow>
      </View>
      <OutlineButton text="添加" tint={color.brand} onPress={onAdd} />
    </View>
    {children}
  </InfoCard>
)

const styles = StyleSheet.create({
  head: {flexDirection: 'row'},
  name: {flex: 1},
})
