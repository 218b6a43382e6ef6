import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {FactoryProduct} from '@/api/suppliers'
import {Dialog} from '@/components/Dialog'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'

interface PriceLogProps {
  product: FactoryProduct | undefined
  onClose: () => void
}

/** How the price of a product has changed. */
export const PriceLog = ({product, onClose}: PriceLogProps) => (
  <Dialog
    visible={product !== undefined}
    title={product?.name}
    onClose={onClose}
    actions={[{text: '关闭', onPress: onClose}]}
  >
    <ScrollView style={styles.list}>
      {product?.priceOperateLogs.map(({createTime, minBatchPrice}) => (
        <View key={createTime} style={styles.entry}>
          <Text style={styles.text}>更新时间：{createTime}</Text>
          <Text style={styles.text}>
            价格：<Text style={styles.price}>{money(minBatchPrice, {sign: ''})}</Text>
          </Text>
        </View>
      ))}
    </ScrollView>
  </Dialog>
)

const styles = StyleSheet.create({
  list: {maxHeight: 360},
  entry: {
    paddingVertical: gap.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  text: {fontSize: font.m, lineHeight: 22, color: color.text},
  price: {color: color.price},
})
