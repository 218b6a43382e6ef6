import {useCallback, useEffect, useEffectEvent, useState} from 'react'
import {Image, StyleSheet, View} from 'react-native'
import type {FeastProduct} from '@/api/feast'
import {QuantityDialog} from '@/components/QuantityDialog'
import {remoteImages} from '@/components/remoteImages'
import {color} from '@/components/theme'
import {useOpening} from '@/components/useOpening'
import {dial} from '@/core/device/links'
import {useEvent} from '@/core/events'
import {Code} from '@/core/reply'
import {settings} from '@/core/settings'
import {servicePlace} from '@/models/servicePlace'
import {dispatch, useModel} from '@/models/store'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {type GoodsFilter, useCatalogue} from '@/parts/goods/useCatalogue'
import type {Routes, ScreenProps} from '../routes'
import {addProduct} from './addProduct'
import {BanquetHeader} from './BanquetHeader'
import {BanquetRow} from './BanquetRow'
import {CartBar} from './CartBar'
import {loadCartSum} from './loadCartSum'
import {ServicePointDialog} from './ServicePointDialog'
import {useAddToCart} from './useAddToCart'

/** The banquet goods of the service place, and each one's way into the cart. */
export default function Banquet({navigation, route}: ScreenProps<'Banquet'>) {
  const userId = useModel('user', ({isLogin, custUser}) => isLogin && custUser.id)
  const [serviceTel, setServiceTel] = useState(settings.servicePhone)
  const [isStoreShown, showStore] = useState(false)
  const [chosen, setChosen] = useState<FeastProduct>()
  const catalogue = useCatalogue(
    () => dispatch({type: 'banquet/getCategoryList', payload: servicePlace()}),
    ask => dispatch({type: 'banquet/getProducts', payload: {...ask, ...servicePlace()}}),
    {start: wishOf(route.params), refused: false},
  )
  // The store holds what the tab shows.
  const categoryList = catalogue.categories
  const productList = catalogue.products.rows
  useEffect(
    () => dispatch({type: 'banquet/save', payload: {categoryList, productList}}),
    [categoryList, productList],
  )

  const loadServiceTel = () =>
    void dispatch({
      type: 'banquet/getIntroduce',
      payload: servicePlace(),
      callback({code, data}) {
        if (code === Code.ok && data?.serviceTel) setServiceTel(data.serviceTel)
      },
    })
  useOpening(loadServiceTel)
  const reload = (filter?: GoodsFilter) => {
    catalogue.reload(filter)
    loadServiceTel()
    void loadCartSum()
  }

  // A wish is fulfilled once: after that the tab stays as the user leaves it.
  const follow = useEffectEvent((wish: GoodsFilter) => {
    navigation.setParams({type: undefined, categoryId: undefined, keyword: undefined})
    const isShown = wish.categoryId === catalogue.categoryId && wish.productName === catalogue.text
    if (!isShown) reload(wish)
  })
  useEffect(() => {
    const wish = wishOf(route.params)
    if (wish) follow(wish)
  }, [route.params])

  // Sessions begin and end in many ways, and not each of them is an event.
  useEffect(() => void loadCartSum(), [userId])
  useEvent('LocationChange2', () => reload())
  useEvent('FeastCartChangeEvent', () => void loadCartSum())

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const openDetail = useCallback(
    ({id, feastProdUnitId, unitName, price, originPrice}: FeastProduct) => {
      const unit = {feastProdUnitId, unitName, price, originPrice}
      navigation.navigate('BanquetDetail', {proId: id, unit})
    },
    [navigation],
  )
  const add = useAddToCart(addProduct, openLogin)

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
        onStore={() => showStore(true)}
        onCall={() => dial(serviceTel)}
      />
      <ProductColumns
        catalogue={{
          ...catalogue,
          products: {
            ...catalogue.products,
            refresh() {
              void loadCartSum()
              return catalogue.products.refresh()
            },
          },
        }}
        row={product => <BanquetRow product={product} onOpen={openDetail} onAdd={setChosen} />}
      />
      <CartBar onPress={() => (userId ? navigation.navigate('BanquetCart') : openLogin())} />
      <QuantityDialog
        visible={chosen !== undefined}
        label="购买数量："
        onClose={() => setChosen(undefined)}
        onDone={count => add(chosen!, count)}
      />
      <ServicePointDialog visible={isStoreShown} onClose={() => showStore(false)} />
    </View>
  )
}

/** What another screen has sent the user here for: a category (type 2) or a search (type 1). */
function wishOf(params: Routes['Banquet']): GoodsFilter | undefined {
  const {type, categoryId, keyword} = params ?? {}
  if (type === 2 && categoryId) return {categoryId, productName: ''}
  if (type === 1 && keyword) return {categoryId: 0, productName: keyword}
  return undefined
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.card},
  noService: {marginTop: 100, width: '100%', height: 250},
})
