import {useState} from 'react'
import {Image, StyleSheet} from 'react-native'
import {px2dp} from '@/components/metrics'
import {color} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {money} from '@/core/money'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {BuyBar} from '@/parts/shop/BuyBar'
import {BuyRow} from '@/parts/shop/BuyRow'
import {groupCart} from '@/parts/shop/carts'
import {GoodsPage} from '@/parts/shop/GoodsPage'
import {ProductFacts} from '@/parts/shop/ProductFacts'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import type {ScreenProps} from '../routes'

/** One product that neighbours buy together. */
export default function GroupProDetail({navigation, route}: ScreenProps<'GroupProDetail'>) {
  const {proId} = route.params
  const [count, setCount] = useState<number | undefined>(1)
  const {data: product, retry} = useRecord(
    async () => {
      const payload = {...servicePlace(), groupbuyProductId: proId}
      return (await run(groupBuy).getProDetail(payload)).product
    },
    {loading: false, refused: false},
  )

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const {name = '', specification = '', unitName = ''} = product ?? {}
  const goods = {id: proId, feastProdUnitId: '', name, specification, unitName}
  const add = useAddToCart(groupCart, goods, {openLogin})
  const share = async () => {
    if (!product || !(await choose('分享', ['分享给微信好友']))) return
    const {name: title, specification: description, imgUrl: thumbImageUrl} = product
    await shareCard({title, description, thumbImageUrl, path: 'pages/home/index'})
  }

  return (
    <GoodsPage
      title="商品详情"
      retry={retry}
      html={product?.productDescription ?? ''}
      bar={
        <BuyBar
          ways={[
            {icon: 'md-home', text: '首页', onPress: () => navigation.navigate('HomeTab')},
            {icon: 'ios-cart', text: '购物车', onPress: () => navigation.navigate('GroupCart')},
            {icon: 'ios-share-alt', text: '分享', onPress: () => void share()},
          ]}
          text="加入购物车"
          onPress={() => void add(count)}
        />
      }
    >
      <Image source={{uri: product?.imgUrl}} style={styles.picture} />
      <BuyRow
        price={money(product?.price, {decimals: null})}
        formerPrice={money(product?.originPrice, {decimals: null})}
        count={count}
        onCount={setCount}
        isWhole
      />
      <ProductFacts
        name={product?.name}
        specification={product?.specification}
        unitName={product?.unitName}
      />
    </GoodsPage>
  )
}

const styles = StyleSheet.create({
  picture: {width: '100%', height: px2dp(360), backgroundColor: color.page},
})
