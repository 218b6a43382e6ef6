import {StyleSheet, Text, View} from 'react-native'
import {RowText} from '@/components/InfoCard'
import {color, font} from '@/components/theme'

interface FeeCategoryTextProps {
  name: string
  code?: string
  note?: string
}

/** A fee category with what explains it in small type. */
export const FeeCategoryText = ({name, code, note}: FeeCategoryTextProps) => (
  <View style={styles.category}>
    <RowText>{name}</RowText>
    {Boolean(code) && <Text style={styles.small}>代码：{code}</Text>}
    {Boolean(note) && <Text style={styles.small}>备注：{note}</Text>}
  </View>
)

const styles = StyleSheet.create({
  category: {flex: 1},
  small: {fontSize: font.s, lineHeight: 18, color: color.faint},
})
