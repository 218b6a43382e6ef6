import {useCallback, useEffect, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {GroupBuyProduct} from '@/api/groupbuy'
import {BarButton} from '@/components/BarButton'
import {QuantityDialog} from '@/components/QuantityDialog'
import {color} from '@/components/theme'
import {useEvent} from '@/core/events'
import type {PageAsk} from '@/core/reply'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {type GoodsFilter, useCatalogue} from '@/parts/goods/useCatalogue'
import {useWhenSignedIn} from '@/parts/people/useWhenSignedIn'
import {CartBar} from '@/parts/shop/CartBar'
import {groupCart} from '@/parts/shop/carts'
import {loadCartSum} from '@/parts/shop/loadCartSum'
import {ShopHeader} from '@/parts/shop/ShopHeader'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import {useServicePhone} from '@/parts/shop/useServicePhone'
import {filterFor, useWish} from '@/parts/shop/useWish'
import type {ScreenProps} from '../routes'
import {GroupBuyRow} from './GroupBuyRow'
import {PickupStoreCard} from './PickupStoreCard'
import {PickupStoreDialog} from './PickupStoreDialog'
import {usePickupStores} from './usePickupStores'

/** What the neighbours of the service place buy together, and the store where it is fetched. */
export default function GroupBuy({navigation, route}: ScreenProps<'GroupBuy'>) {
  const servicePhone = useServicePhone()
  const [isChoosingStore, setChoosingStore] = useState(false)
  const [chosen, setChosen] = useState<GroupBuyProduct>()
  const pickup = usePickupStores()

  const loadProducts = async (ask: GoodsFilter & PageAsk) => {
    const place = servicePlace()
    const found = await run(groupBuy).getProducts({...ask, ...place})
    if (found.batch?.serviceTel) servicePhone.note(place, found.batch.serviceTel)
    return found
  }
  const catalogue = useCatalogue(
    () => run(groupBuy).getCategoryList(servicePlace()),
    loadProducts,
    {start: filterFor(route.params), refused: false},
  )
  // The store holds what the shop shows.
  const categoryList = catalogue.categories
  const productList = catalogue.products.rows
  useEffect(() => run(groupBuy).save({categoryList, productList}), [categoryList, productList])

  const reload = (filter: GoodsFilter) => {
    catalogue.loadAnew(filter)
    void pickup.loadInPlace()
    void loadCartSum('groupBuy')
  }
  useWish(route.params, {catalogue, reload, forget: navigation.setParams})
  // Another place has other categories.
  useEvent('LocationChange2', () => reload({categoryId: '', productName: catalogue.text}))
  useEvent('MallCartChangeEvent', () => void loadCartSum('groupBuy'))

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const whenSignedIn = useWhenSignedIn(openLogin)
  const openDetail = useCallback(
    ({id}: GroupBuyProduct) => navigation.navigate('GroupProDetail', {proId: id}),
    [navigation],
  )
  const goods = chosen && {...chosen, feastProdUnitId: ''}
  const add = useAddToCart(groupCart, goods, {openLogin})

  return (
    <View style={styles.screen}>
      <ShopHeader
        keyword={catalogue.text}
        onKeyword={catalogue.setText}
        onSearch={catalogue.search}
        onCall={servicePhone.call}
        onBack={() => navigation.goBack()}
      >
        <BarButton text="团购说明" onPress={() => navigation.navigate('BanquetIntroduce')} />
      </ShopHeader>
      <PickupStoreCard pickup={pickup} onChange={() => setChoosingStore(true)} />
      <ProductColumns
        catalogue={catalogue}
        row={product => <GroupBuyRow product={product} onOpen={openDetail} onAdd={setChosen} />}
      />
      <CartBar
        shop="groupBuy"
        button="去购物车"
        onPress={() => whenSignedIn(() => navigation.navigate('GroupCart'))}
      />
      <QuantityDialog
        visible={chosen !== undefined}
        label="购买数量："
        min={1}
        isWhole
        onClose={() => setChosen(undefined)}
        onDone={add}
      />
      <PickupStoreDialog
        visible={isChoosingStore}
        stores={pickup.stores ?? []}
        onChoose={store => {
          pickup.choose(store)
          setChoosingStore(false)
        }}
        onClose={() => setChoosingStore(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.card},
})
