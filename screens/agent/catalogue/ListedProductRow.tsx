import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import type {ListedProduct} from '@/api/feastProducts'
import {Card} from '@/components/Card'
import {color} from '@/components/theme'
import {ProductStatus, productTypeMap} from '@/core/codes'
import {money} from '@/core/money'
import {cut} from '@/core/texts'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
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
  const isOnShelf = productStatus === ProductStatus.onShelf
  return (
    <Card style={styles.row} onPress={onPress}>
      {tick}
      <View style={styles.line}>
        <GoodsLine
          picture={<GoodsPicture url={product.imgUrl} size={64} onPress={onPicture} />}
          name={name.length > 15 ? cut(name, 14) : name}
          facts={[
            `规格：${product.specification}`,
            `排序分类：${product.categoryCode}`,
            `供应商：${product.supplierName ?? ''}`,
            `毛利率：${percent(product.gpmRate)}`,
            `价格：${money(price, {sign: '¥ '})} / ${unitName}`,
            `产品类型：${productTypeMap[product.productType] ?? ''}`,
            <Text key="status">
              状态：
              <Text style={isOnShelf ? styles.onShelf : styles.offShelf}>
                {isOnShelf ? '已上架' : '已下架'}
              </Text>
            </Text>,
          ]}
        >
          {children}
        </GoodsLine>
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  line: {flex: 1},
  onShelf: {color: color.link},
  offShelf: {color: color.price},
})
