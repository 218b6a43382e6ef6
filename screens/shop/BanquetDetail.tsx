import {useState} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'
import {noQuantity} from '@/components/Stepper'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {addProduct} from './addProduct'
import {BuyRow} from './BuyRow'
import {GoodsPage} from './GoodsPage'
import {useAddToCart} from './useAddToCart'

const pictureStyle = '<style type="text/css">img{width: 100%; display: block }</style>'

/** One banquet product, as the service place offers it. */
export default function BanquetDetail({navigation, route}: ScreenProps<'BanquetDetail'>) {
  const {proId, unit} = route.params
  const [count, setCount] = useState<number | undefined>(1)
  const {data: product, retry} = useRecord(
    async () => {
      const payload = {...servicePlace(), feastProductId: proId}
      const detail = accept(await dispatch({type: 'banquet/getProDetail', payload})).product
      return detail && {...detail, ...unit}
    },
    {refused: false},
  )

  const add = useAddToCart(addProduct, () => navigation.navigate('LoginWithCaptcha'))
  return (
    <GoodsPage
      title="商品详情"
      retry={retry}
      html={`${product?.productDescription ?? ''} ${pictureStyle}`}
      onAdd={() => (count ? product && add(product, count) : toast.fail(noQuantity))}
    >
      <Image source={{uri: product?.imgUrl}} style={styles.picture} />
      <BuyRow
        price={product?.price}
        formerPrice={product && product.price < product.originPrice && product.originPrice}
        count={count}
        onCount={setCount}
      />
      <Text style={styles.name}>{product?.name}</Text>
      <View style={styles.facts}>
        <Fact label="产品规格" text={product?.specification} />
        <Fact label="销售单位" text={product?.unitName} />
      </View>
    </GoodsPage>
  )
}

const Fact = ({label, text}: {label: string; text?: string}) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{text}</Text>
  </View>
)

const styles = StyleSheet.create({
  picture: {width: '100%', height: px2dp(360), backgroundColor: color.page},
  name: {
    marginHorizontal: gap.m,
    paddingBottom: gap.m,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
    fontSize: font.l,
    fontWeight: 'bold',
    color: color.text,
  },
  facts: {padding: gap.m, flexDirection: 'row', gap: gap.m},
  fact: {flex: 1, gap: gap.xs},
  label: {fontSize: font.s, color: color.faint},
  value: {fontSize: font.m, color: color.text},
})
