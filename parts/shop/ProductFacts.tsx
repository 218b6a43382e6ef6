import {StyleSheet, Text, View} from 'react-native'
import {color, font, gap} from '@/components/theme'

interface ProductFactsProps {
  name: string | undefined
  specification: string | undefined
  unitName: string | undefined
}

/** What a product is and how it is sold, on its own page. */
export const ProductFacts = ({name, specification, unitName}: ProductFactsProps) => (
  <>
    <Text style={styles.name}>{name}</Text>
    <View style={styles.facts}>
      <Fact label="产品规格" text={specification} />
      <Fact label="销售单位" text={unitName} />
    </View>
  </>
)

const Fact = ({label, text}: {label: string; text?: string}) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  name: {
    marginHorizontal: gap.m,
    paddingBottom: gap.m,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
  facts: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  fact: {flex: 1, gap: gap.xs},
  label: {fontSize: font.s, color: color.faint},
  value: {fontSize: font.m, color: color.text},
})
