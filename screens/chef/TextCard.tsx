import {StyleSheet, Text} from 'react-native'
import {InfoCard} from '@/components/InfoCard'
import {color, font} from '@/components/theme'

/** A text of somebody's own; there is no card without one. */
export const TextCard = ({title, text}: {title?: string; text: string | null | undefined}) =>
  text ? (
    <InfoCard title={title}>
      <Text style={styles.text}>{text}</Text>
    </InfoCard>
  ) : null

const styles = StyleSheet.create({
  text: {fontSize: font.l, lineHeight: 24, color: color.text},
})
