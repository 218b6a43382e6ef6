import {StyleSheet, Text} from 'react-native'
import {Card} from '@/components/Card'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import type {usePosition} from './usePosition'

interface PositionBarProps {
  position: ReturnType<typeof usePosition>
  label?: string
}

/** Where the phone stands, as the server will be told. */
export const PositionBar = ({position, label = '地址：'}: PositionBarProps) => (
  <Card style={styles.bar}>
    <Text style={styles.text}>
      {label}
      {position.address}
    </Text>
    <OutlineButton text="重新定位" tint={color.brand} onPress={() => void position.locate()} />
  </Card>
)

const styles = StyleSheet.create({
  bar: {minHeight: 48, padding: gap.m, flexDirection: 'row', alignItems: 'center', gap: gap.m},
  text: {flex: 1, fontSize: font.m, lineHeight: 20, color: color.text},
})
