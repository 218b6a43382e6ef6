import {StyleSheet, Text, View} from 'react-native'
import type {FactoryProduct} from '@/api/suppliers'
import {OutlineButton} from '@/components/OutlineButton'
import {color, font, gap} from '@/components/theme'
import {money} from '@/core/money'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import {urlOf} from '@/parts/photos/urlOf'

interface SupplierProductProps {
  product: FactoryProduct
  onPicture: (url: string) => void
  onPrices: (product: FactoryProduct) => void
}

/** A product as its supplier offers it to agents. */
export function SupplierProduct({product, onPicture, onPrices}: SupplierProductProps) {
  const {name, specification, minBatchPrice, minValue, updateTime} = product
  const unit = product.units.find(({id}) => id === product.startBatchUnit)?.unitName ?? ''
  const picture = urlOf(product.imgs[0])
  const unknown = <Text style={styles.unknown}>未完善</Text>
  const price = minBatchPrice ? (
    <Text>
      <Text style={styles.price}>{money(minBatchPrice)}</Text> / {unit}
    </Text>
  ) : (
    <Text>￥ {unknown}</Text>
  )
  const batch = <Text>起批数量：{minValue ? `${minValue} ${unit}` : unknown}</Text>
  const time = <Text style={styles.time}>更新时间：{updateTime}</Text>
  return (
    <View style={styles.product}>
      <GoodsLine
        picture={
          <GoodsPicture
            url={picture}
            size={110}
            onPress={picture ? () => onPicture(picture) : undefined}
          />
        }
        name={name}
        specification={specification}
        facts={[price, batch, time]}
      />
      <OutlineButton text="查看更新记录" style={styles.log} onPress={() => onPrices(product)} />
    </View>
  )
}

const styles = StyleSheet.create({
  product: {
    marginHorizontal: -gap.m,
    paddingBottom: gap.m,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.line,
  },
  price: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  unknown: {color: color.price},
  time: {fontWeight: 'bold', color: color.link},
  // Closes up to the text, which is shorter than the picture.
  log: {alignSelf: 'flex-end', marginTop: -gap.m, marginRight: gap.m},
})
