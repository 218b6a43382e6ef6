import {useCallback, useEffect, useState} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import type {FeastProduct} from '@/api/feast'
import {QuantityDialog} from '@/components/QuantityDialog'
import {remoteImages} from '@/components/remoteImages'
import {color} from '@/components/theme'
import {useOpening} from '@/components/useOpening'
import {useEvent} from '@/core/events'
import {Code} from '@/core/reply'
import {banquet} from '@/models/banquet'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {type GoodsFilter, useCatalogue} from '@/parts/goods/useCatalogue'
import {useWhenSignedIn} from '@/parts/people/useWhenSignedIn'
import {CartBar} from '@/parts/shop/CartBar'
import {feastCart} from '@/parts/shop/carts'
import {loadCartSum} from '@/parts/shop/loadCartSum'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import {useServicePhone} from '@/parts/shop/useServicePhone'
import {filterFor, useWish} from '@/parts/shop/useWish'
import type {ScreenProps} from '../routes'
import {BanquetHeader} from './BanquetHeader'
import {BanquetRow} from './BanquetRow'
import {ServicePointDialog} from './ServicePointDialog'

/** The banquet goods of the service place, and each one's way into the cart. */
export default function Banquet({navigation, route}: ScreenProps<'Banquet'>) {
  const servicePhone = useServicePhone()
  const [isStoreShown, setStoreShown] = useState(false)
  const [chosen, setChosen] = useState<FeastProduct>()
  const catalogue = useCatalogue(
    () => run(banquet).getCategoryList(servicePlace()),
    ask => run(banquet).getProducts({...ask, ...servicePlace()}),
    {start: filterFor(route.params), refused: false},
  )
  // The store holds what the tab shows.
  const categoryList = catalogue.categories
  const productList = catalogue.products.rows
  useEffect(() => run(banquet).save({categoryList, productList}), [categoryList, productList])

  const loadServiceTel = () => {
    const place = servicePlace()
    void run(banquet).getIntroduce(place, ({code, data}) => {
      if (code === Code.ok) servicePhone.note(place, data?.serviceTel)
    })
  }
  useOpening(loadServiceTel)
  const reload = (filter?: GoodsFilter) => {
    catalogue.loadAnew(filter)
    loadServiceTel()
    void loadCartSum('banquet')
  }

  useWish(route.params, {catalogue, reload, forget: navigation.setParams})

  useEvent('LocationChange2', () => reload())
  useEvent('FeastCartChangeEvent', () => void loadCartSum('banquet'))

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const whenSignedIn = useWhenSignedIn(openLogin)
  const openDetail = useCallback(
    ({id, feastProdUnitId, unitName, price, originPrice}: FeastProduct) => {
      const unit = {feastProdUnitId, unitName, price, originPrice}
      navigation.navigate('BanquetDetail', {proId: id, unit})
    },
    [navigation],
  )
  const add = useAddToCart(feastCart, chosen, {openLogin})

  if (catalogue.isEmpty) {
    return (
      <View style={styles.screen}>
        <Image source={remoteImages.noservice} style={styles.noService} />
      </View>
    )
  }
  return (
    <View style={styles.screen}>
      <BanquetHeader
        keyword={catalogue.text}
        onKeyword={catalogue.setText}
        onSearch={catalogue.search}
        onNotes={() => navigation.navigate('BanquetIntroduce')}
        onStore={() => setStoreShown(true)}
        onCall={servicePhone.call}
      />
      <ProductColumns
        catalogue={{
          ...catalogue,
          products: {
            ...catalogue.products,
            refresh() {
              void loadCartSum('banquet')
              return catalogue.products.refresh()
            },
          },
        }}
        row={product => <BanquetRow product={product} onOpen={openDetail} onAdd={setChosen} />}
      />
      <CartBar
        shop="banquet"
        button="预购清单"
        onPress={() => whenSignedIn(() => navigation.navigate('BanquetCart'))}
        isInTab
      />
      <QuantityDialog
        visible={chosen !== undefined}
        label="购买数量："
        onClose={() => setChosen(undefined)}
        onDone={add}
      />
      <ServicePointDialog visible={isStoreShown} onClose={() => setStoreShown(false)} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.card},
  noService: {marginTop: 100, width: '100%', height: 250},
})
