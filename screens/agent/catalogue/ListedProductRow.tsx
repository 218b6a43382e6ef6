import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {ListedProduct} from '@/api/feastProducts'
import {Badge} from '@/components/Badge'
import {Card} from '@/components/Card'
import {color, font, gap} from '@/components/theme'
import {ProductStatus, productTypeMap} from '@/core/codes'
import {money} from '@/core/money'
import {cut} from '@/core/texts'
import {GoodsPicture} from '@/parts/goods/GoodsLine'
import {StatusWord} from '@/parts/status/StatusBadge'
import {percent} from './priceRules'

interface ListedProductRowProps {
  product: ListedProduct
  /** Stands before the picture. */
  tick?: ReactNode
  onPress?: () => void
  onPicture: () => void
  /** What can be done with the product. */
  children: ReactNode
}

/** One of the agent's products with all that counts when it is compared with others. */
export function ListedProductRow(props: ListedProductRowProps) {
  const {product, tick, onPress, onPicture, children} = props
  const {name, productStatus, price, unitName} = product
  return (
    <Card style={styles.row} onPress={onPress} holdsButtons>
      {tick}
      <GoodsPicture url={product.imgUrl} size={64} onPress={onPicture} />
      <View style={styles.text}>
        <View style={[styles.line, styles.head]}>
          <Text style={styles.name}>{name.length > 15 ? cut(name, 14) : name}</Text>
          <StatusWord text={productStatus === ProductStatus.onShelf ? '已上架' : '已下架'} />
        </View>
        <View style={styles.line}>
          <View style={styles.offer}>
            <Text style={styles.unit}>
              <Text style={styles.price}>{money(price, {sign: '¥ '})}</Text> / {unitName}
            </Text>
            <Badge text={productTypeMap[product.productType]} />
          </View>
          {children}
        </View>
        <View style={styles.facts}>
          <Text style={styles.fact}>规格：{product.specification}</Text>
          <Text style={styles.fact}>排序分类：{product.categoryCode}</Text>
        </View>
        <View style={styles.facts}>
          <Text style={styles.fact}>供应商：{product.supplierName || '暂无'}</Text>
          <Text style={styles.fact}>毛利率：{percent(product.gpmRate)}</Text>
        </View>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  row: {padding: gap.m, flexDirection: 'row', alignItems: 'center', gap: gap.m},
  text: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'center', gap: gap.xs},
  // The badge keeps clear of the button below it.
  head: {marginBottom: gap.xs},
  name: {flex: 1, fontSize: font.m, lineHeight: 20, fontWeight: 'bold', color: color.text},
  unit: {fontSize: font.s, lineHeight: 20, color: color.soft},
  price: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  // On small phones the type stands under the price, beside the button.
  offer: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gap.xs},
  facts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: gap.m},
  fact: {flexShrink: 1, fontSize: font.s, lineHeight: 18, color: color.soft},
})
