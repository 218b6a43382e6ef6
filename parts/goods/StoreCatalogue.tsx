import {memo} from 'react'
import {Image, StyleSheet, Text} from 'react-native'
import {type MerchantProduct, assortment} from '@/api/assortment'
import {type ListSum, purchaseLists} from '@/api/purchaseLists'
import {Button} from '@/components/Button'
import {topInset} from '@/components/metrics'
import {thumbnail} from '@/components/remoteImages'
import {color, font, gap, radius} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {useEvent} from '@/core/events'
import {money} from '@/core/money'
import {useOwnStore} from '../people/useOwnStore'
import {purchaseList} from './baskets'
import {ProductPicker} from './ProductPicker'
import {ProductRow} from './ProductRow'
import {shortUnit} from './shortUnit'
import {SumBar} from './SumBar'
import {useCatalogue} from './useCatalogue'

interface StoreCatalogueProps {
  /** Back to the workbench. */
  onClose: () => void
  /** Opens the purchase list. */
  onList: () => void
  isInTab?: boolean
}

const lost = '网络异常，请稍后再试'
const dialog = {title: '添加代购清单', label: '购买数量：', note: ''}
const basket = purchaseList(purchaseLists.merchant)

/** What a store can order for a banquet, and what has gone onto its purchase list. */
export function StoreCatalogue({onClose, onList, isInTab}: StoreCatalogueProps) {
  const {store, isPlatinum} = useOwnStore()
  const {categoryList, getProductList} = assortment.merchant
  const catalogue = useCatalogue(categoryList, getProductList, {
    pageSize: 30,
    keepsCategory: true,
    refused: false,
    lost: false,
  })
  const sums = useRecord(() => purchaseLists.merchant.sumFeastCart(), {
    loading: false,
    lost,
  })
  const readSums = () => void sums.loadAnew()
  useEvent('ChangeMcFeastCart', readSums)
  return (
    <>
      <Button style={styles.head} onPress={onClose} aria-label="管理中心">
        <Image source={thumbnail(store?.merchantImgUrl)} style={styles.picture} />
        <Text style={styles.store} numberOfLines={1}>
          服务点：{store?.merchantName.slice(0, 13)}
        </Text>
        <Text style={styles.back}>管理中心</Text>
      </Button>
      <ProductPicker
        catalogue={catalogue}
        row={(product, pick) => (
          <StoreProductRow product={product} isPlatinum={isPlatinum} onAdd={pick} />
        )}
        dialog={dialog}
        basket={basket}
        lost={lost}
        onAdded={readSums}
      />
      <SumBar button="代购清单" onPress={onList} isInTab={isInTab} retry={sums.retry}>
        {sums.data && <Sums {...sums.data} isPlatinum={isPlatinum} />}
      </SumBar>
    </>
  )
}

const Sums = ({totalAmount, totalProfitAmount, isPlatinum}: ListSum & {isPlatinum: boolean}) =>
  isPlatinum ? (
    <Text style={styles.sum}>总金额：{money(totalAmount - totalProfitAmount)}</Text>
  ) : (
    <>
      <Text style={styles.sum}>利润小计：{money(totalProfitAmount)}</Text>
      <Text style={styles.faint}>宴席价：{money(totalAmount, {decimals: null})}</Text>
    </>
  )

interface StoreProductRowProps {
  product: MerchantProduct
  isPlatinum: boolean
  onAdd: (product: MerchantProduct) => void
}

/** Memoised, as a list draws its rows anew at every step of a scroll. */
const StoreProductRow = memo(function StoreProductRow(props: StoreProductRowProps) {
  const {product, isPlatinum, onAdd} = props
  const {price, merchantPrice, merchantProfit, unitName} = product
  const each = (amount: number) => `${money(amount)}/${shortUnit(unitName)}`
  return (
    <ProductRow
      product={product}
      label={product.merchantPromotionLabel}
      onAdd={() => onAdd(product)}
    >
      <>
        <Text style={[styles.price, isPlatinum && styles.own]}>
          {isPlatinum ? `进货价：${money(merchantPrice)}` : `宴席价：${money(price)}`}
        </Text>
        <Text style={[styles.price, isPlatinum && styles.own]}>/{unitName}</Text>
      </>
      {!isPlatinum && (
        <Text style={styles.price}>
          利{'   '}润：{each(merchantProfit)}
        </Text>
      )}
      {!isPlatinum && (
        <Text style={[styles.price, styles.own]}>采购价：{each(price - merchantProfit)}</Text>
      )}
    </ProductRow>
  )
})

const styles = StyleSheet.create({
  head: {
    paddingTop: topInset + gap.s,
    paddingBottom: gap.s,
    paddingHorizontal: gap.m,
    flexDirection: 'row',
    alignItems: 'center',
    gap: gap.s,
    backgroundColor: color.brand,
  },
  picture: {width: 30, height: 30, borderRadius: radius.s},
  store: {flex: 1, fontSize: font.m, color: '#fff'},
  back: {
    paddingHorizontal: gap.s,
    borderWidth: 1,
    borderColor: '#fff',
    borderRadius: radius.s,
    fontSize: font.s,
    lineHeight: 24,
    color: '#fff',
  },
  sum: {flexShrink: 1, fontSize: font.m, fontWeight: 'bold', color: color.price},
  faint: {flexShrink: 1, fontSize: font.s, color: color.faint},
  price: {fontSize: font.s, lineHeight: 18, color: color.soft},
  own: {color: color.price},
})
