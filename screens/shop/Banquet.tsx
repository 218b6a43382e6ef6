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
import {loadCartSum, showCartSum} from './loadCartSum'
import {ServicePointDialog} from './ServicePointDialog'
import {useAddToCart} from './useAddToCart'

/** The banquet goods of the service place, and each one's way into the cart. */
export default function Banquet({navigation, route}: ScreenProps<'Banquet'>) {
  const isLogin = useModel('user', user => user.isLogin)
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

  const loadFigures = () => {
    loadCartSum()
    void dispatch({
      type: 'banquet/getIntroduce',
      payload: servicePlace(),
      callback: ({code, data}) => code === Code.ok && setServiceTel(data.serviceTel),
    })
  }
  useOpening(loadFigures)
  const reload = (filter?: GoodsFilter) => {
    catalogue.reload(filter)
    loadFigures()
  }

  const follow = useEffectEvent(() => {
    const wish = wishOf(route.params)
    const isShown = route.params?.type === 2 && wish?.categoryId === catalogue.categoryId
    if (wish && !isShown) reload(wish)
  })
  useEffect(() => {
    // What the tab opens with is on its way already.
    let isOpening = true
    return navigation.addListener('focus', () => {
      if (!isOpening) follow()
      isOpening = false
    })
  }, [navigation])

  useEvent('LocationChange2', () => reload())
  useEvent('LoginSuccessEvent', loadCartSum)
  useEvent('FeastCartChangeEvent', loadCartSum)
  useEvent('LogoutSuccessEvent', () => showCartSum(0, 0, 0))

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const openDetail = useCallback(
    ({id}: FeastProduct) => navigation.navigate('BanquetDetail', {proId: id}),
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
        onKeyword={keyword => {
          catalogue.setText(keyword)
          navigation.setParams({keyword})
        }}
        onSearch={catalogue.search}
        onNotes={() => navigation.navigate('BanquetIntroduce')}
        onStore={() => showStore(true)}
        onCall={() => dial(serviceTel)}
      />
      <ProductColumns
        catalogue={{
          ...catalogue,
          choose(categoryId) {
            navigation.setParams({categoryId})
            catalogue.choose(categoryId)
          },
        }}
        row={product => <BanquetRow product={product} onOpen={openDetail} onAdd={setChosen} />}
      />
      <CartBar onPress={() => (isLogin ? navigation.navigate('BanquetCart') : openLogin())} />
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
