import {useState} from 'react'
import {Image, StyleSheet} from 'react-native'
import {px2dp} from '@/components/metrics'
import {color} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {money} from '@/core/money'
import {banquet} from '@/models/banquet'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {BuyRow} from '@/parts/shop/BuyRow'
import {feastCart} from '@/parts/shop/carts'
import {GoodsPage} from '@/parts/shop/GoodsPage'
import {ProductFacts} from '@/parts/shop/ProductFacts'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import type {ScreenProps} from '../routes'
import {ShopBar} from './ShopBar'

const pictureStyle = '<style type="text/css">img{width: 100%; display: block }</style>'

/** One banquet product, as the service place offers it. */
export default function BanquetDetail({navigation, route}: ScreenProps<'BanquetDetail'>) {
  const {proId, unit} = route.params
  const [count, setCount] = useState<number | undefined>(1)
  const {data: product, retry} = useRecord(
    async () => {
      const payload = {...servicePlace(), feastProductId: proId}
      const detail = (await run(banquet).getProDetail(payload)).product
      return detail && {...detail, ...unit}
    },
    {refused: false},
  )

  const openLogin = () => navigation.navigate('LoginWithCaptcha')
  const add = useAddToCart(feastCart, product, {openLogin})
  const hasSaving = product && product.price < product.originPrice
  return (
    <GoodsPage
      title="商品详情"
      retry={retry}
      html={`${product?.productDescription ?? ''} ${pictureStyle}`}
      bar={<ShopBar onAdd={() => void add(count)} />}
    >
      <Image source={{uri: product?.imgUrl}} style={styles.picture} />
      <BuyRow
        price={money(product?.price, {decimals: null})}
        formerPrice={hasSaving && `￥${product.originPrice}`}
        count={count}
        onCount={setCount}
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
