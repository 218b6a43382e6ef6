import {useState} from 'react'
import {Image, StyleSheet} from 'react-native'
import type {PointsProduct} from '@/api/integral'
import {Carousel} from '@/components/Carousel'
import {px2dp} from '@/components/metrics'
import {color} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {money} from '@/core/money'
import {points} from '@/models/points'
import {run} from '@/models/run'
import {BuyBar} from '@/parts/shop/BuyBar'
import {BuyRow} from '@/parts/shop/BuyRow'
import {pointsCart} from '@/parts/shop/carts'
import {GoodsPage} from '@/parts/shop/GoodsPage'
import {ProductFacts} from '@/parts/shop/ProductFacts'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import type {ScreenProps} from '../routes'

/** One product that costs points. */
export default function PointsProductDetail({
  navigation,
  route,
}: ScreenProps<'PointsProductDetail'>) {
  const {id: integralProductId} = route.params
  const [count, setCount] = useState<number | undefined>(1)
  const {data: product = {} as Partial<PointsProduct>, retry} = useRecord(
    async () => {
      const payload = {integralProductId}
      return await run(points).getPointsProductsDetail(payload)
    },
    {loading: false, refused: false},
  )
  const {imgList = [], productName: name = '', specification = '', unitName = ''} = product
  const {pointCount, originPrice} = product
  const goods = {id: integralProductId, feastProdUnitId: '', name, specification, unitName}
  const add = useAddToCart(pointsCart, goods, {
    succeed: () => toast.info('商品成功加入购物车'),
  })
  return (
    <GoodsPage
      retry={retry}
      html={product.description ?? ''}
      bar={
        <BuyBar
          ways={[
            {icon: 'md-home', text: '首页', onPress: () => navigation.navigate('HomeTab')},
            {icon: 'ios-cart', text: '购物车', onPress: () => navigation.navigate('PointsCart')},
          ]}
          text="加入购物车"
          tint={color.warn}
          onPress={() => void add(count)}
        />
      }
    >
      <Carousel style={styles.pictures} every={3000} start={2}>
        {imgList.map(url => (
          <Image key={url} source={{uri: url}} style={styles.picture} />
        ))}
      </Carousel>
      <BuyRow
        price={pointCount === undefined ? '' : `${pointCount}积分`}
        formerPrice={money(originPrice, {decimals: null})}
        count={count}
        onCount={setCount}
        isWhole
      />
      <ProductFacts
        name={product.productName}
        specification={product.specification}
        unitName={product.unitName}
      />
    </GoodsPage>
  )
}

const styles = StyleSheet.create({
  pictures: {height: px2dp(400), backgroundColor: color.page},
  picture: {flex: 1},
})
