import {StyleSheet, Text, View} from 'react-native'
import type {ComboItem} from '@/api/combo'
import {color, font, gap} from '@/components/theme'

/** The goods of a combo with their own prices and what these make together. */
export const ComboTable = ({items, sum}: {items: ComboItem[]; sum: string}) => (
  <View style={styles.table}>
    <Row cells={['产品名称', '销售单位', '数量', '单价']} isHead />
    {items.map(({name, unitName, count, originPrice}, index) => (
      <Row key={index} cells={[name, unitName, `x${count}`, `${originPrice} 元`]} />
    ))}
    <Text style={styles.sum}>合计：￥{sum}</Text>
  </View>
)

const widths = ['30%', '20%', '20%', '30%'] as const

const Row = ({cells, isHead}: {cells: string[]; isHead?: boolean}) => (
  <View style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, index) => (
      <Text key={index} style={[styles.cell, {width: widths[index]}]}>
        {cell}
      </Text>
    ))}
  </View>
)

const styles = StyleSheet.create({
  table: {marginHorizontal: gap.m, paddingBottom: gap.m},
  row: {
    minHeight: 36,
    paddingVertical: gap.xs,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  head: {backgroundColor: color.page},
  cell: {textAlign: 'center', fontSize: font.s, lineHeight: 18, color: color.text},
  sum: {marginTop: gap.m, textAlign: 'right', fontSize: font.m, color: color.price},
})
