import {StyleSheet, Text} from 'react-native'
import type {PurchaseOrderItem} from '@/api/purchaseOrders'
import {OutlineButton} from '@/components/OutlineButton'
import {color} from '@/components/theme'
import {money} from '@/core/money'
import {GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import {counted} from '@/parts/purchases/counted'

interface SoldLineProps {
  item: PurchaseOrderItem
  onPicture: () => void
  /** Lets the supplier say how much he sends, and at which price. */
  onEdit?: (what: 'count' | 'price') => void
}

export function SoldLine({item, onPicture, onEdit}: SoldLineProps) {
  const {price, currPrice, sendPrice, factoryProductUnitName: unit} = item
  return (
    <RemarkedLine
      picture={<GoodsPicture url={item.prodImgUrl} onPress={onPicture} />}
      name={item.productName}
      specification={item.specification}
      facts={[
        [
          <Text key="price">
            订单价格 <Text style={styles.price}>{money(price)}</Text>
          </Text>,
          sendPrice && `发货价格 ${money(sendPrice)}`,
        ],
        [
          counted('采购数：', item.count, unit),
          counted('发货数：', item.sendCount, unit),
          counted('签收数：', item.signCount, unit),
        ],
        onEdit && price !== currPrice && (
          <Text key="now" style={styles.now}>
            当前价：{money(currPrice, {sign: ''})}
          </Text>
        ),
      ]}
      remark={item.remark}
    >
      {onEdit && (
        <>
          <OutlineButton text="修改发货数" tint={color.link} onPress={() => onEdit('count')} />
          <OutlineButton text="修改发货价" tint={color.link} onPress={() => onEdit('price')} />
        </>
      )}
    </RemarkedLine>
  )
}

const styles = StyleSheet.create({
  price: {fontWeight: 'bold', color: color.price},
  now: {color: color.price},
})
