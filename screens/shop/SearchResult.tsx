import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {FeastProduct} from '@/api/feast'
import {PagedList} from '@/components/PagedList'
import {QuantityDialog} from '@/components/QuantityDialog'
import {Screen} from '@/components/Screen'
import {color, font} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {banquet} from '@/models/banquet'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {useModel} from '@/models/store'
import {ProductRow} from '@/parts/goods/ProductRow'
import {feastCart} from '@/parts/shop/carts'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import type {ScreenProps} from '../routes'

const everything = {categoryId: '', productName: ''}

/** The draft of a search over the banquet goods. What it has loaded is the banquet tab's list, too. */
export default function SearchResult({navigation}: ScreenProps<'SearchResult'>) {
  const productList = useModel('banquet', ({productList}) => productList)
  const [chosen, setChosen] = useState<FeastProduct>()
  const products = usePaged(
    ask => run(banquet).getProducts({...ask, ...servicePlace()}),
    {...everything, pageSize: 15},
    {
      pageOf: ({pageList}) => pageList,
      emptyIsEnd: true,
      refused: false,
      keep: rows => run(banquet).save({productList: rows}),
    },
  )
  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const add = useAddToCart(feastCart, chosen, {openLogin})
  return (
    <Screen title="演习产品" leftIcon={undefined} rightIcon="ios-cart">
      <PagedList
        list={{...products, rows: productList}}
        // A product stands there once in each of its units.
        keyExtractor={({id, feastProdUnitId}) => `${id}-${feastProdUnitId}`}
        row={product => (
          <ProductRow product={product} onAdd={() => setChosen(product)}>
            <Text style={styles.price}>￥{product.price}</Text>
            <Text style={styles.unit}>单位 {product.unitName}</Text>
          </ProductRow>
        )}
      />
      <QuantityDialog
        visible={chosen !== undefined}
        label="购买数量："
        min={1}
        max={999}
        onClose={() => setChosen(undefined)}
        onDone={add}
      />
    </Screen>
  )
}

const styles = StyleSheet.create({
  price: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
  unit: {fontSize: font.s, lineHeight: 18, color: color.soft},
})
