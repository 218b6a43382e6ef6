import {useState} from 'react'
import {Image, StyleSheet, Text, View} from 'react-native'
import type {Combo} from '@/api/combo'
import {Carousel} from '@/components/Carousel'
import {px2dp} from '@/components/metrics'
import {color, font, gap} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {money} from '@/core/money'
import {comboDetail} from '@/models/comboDetail'
import {run} from '@/models/run'
import {BuyRow} from '@/parts/shop/BuyRow'
import {feastCart} from '@/parts/shop/carts'
import {GoodsPage} from '@/parts/shop/GoodsPage'
import {useAddToCart} from '@/parts/shop/useAddToCart'
import type {ScreenProps} from '../routes'
import {ComboTable} from './ComboTable'
import {ShopBar} from './ShopBar'

const pageStyle =
  '<style type="text/css">img{width: 100%; max-width: 100%; display: block } p{max-width: 100%}</style>'

/** What a combo holds, what it costs and what its goods would cost one by one. */
export default function ComboDetail({navigation, route}: ScreenProps<'ComboDetail'>) {
  const {id} = route.params
  const [count, setCount] = useState<number | undefined>(1)
  const {data: combo = {} as Partial<Combo>, retry} = useRecord(
    async () => {
      const payload = {feastProductId: id}
      return await run(comboDetail).getComboDetail(payload)
    },
    {loading: false, refused: false},
  )

  const {items, comboName: name = ''} = combo
  const goods = {id, feastProdUnitId: '', name, specification: '', unitName: ''}
  const add = useAddToCart(feastCart, goods, {
    openLogin: () => navigation.navigate('LoginWithCaptcha'),
    succeed: () => toast.success('商品已成功加入预购清单', 2),
  })

  // Rounded once, at the end.
  const sum = items?.reduce((total, item) => total + item.originPrice * item.count, 0).toFixed(2)
  return (
    <GoodsPage
      title="套餐详情"
      retry={retry}
      html={`${items?.map(({description}) => description ?? '').join('') ?? ''} ${pageStyle}`}
      bar={<ShopBar onAdd={() => void add(count)} />}
    >
      <Carousel style={styles.pictures} every={2000}>
        {items?.map((item, index) => (
          <Image key={index} source={{uri: item.imgUrl}} style={styles.picture} />
        ))}
      </Carousel>
      <BuyRow
        price={money(combo.price, {decimals: null})}
        formerPrice={sum && `￥${sum}`}
        count={count}
        onCount={setCount}
        isWhole
      />
      <Text style={styles.presale}>
        预售时间：{combo.startTime} — 截止时间：{combo.endTime}
      </Text>
      <View style={styles.about}>
        <Text style={styles.name}>{combo.comboName}</Text>
        <Text style={styles.description}>{combo.comboDesc}</Text>
      </View>
      <Text style={styles.heading}>产品清单</Text>
      {items && sum && <ComboTable items={items} sum={sum} />}
    </GoodsPage>
  )
}

const styles = StyleSheet.create({
  pictures: {height: px2dp(360), backgroundColor: color.page},
  picture: {flex: 1},
  presale: {
    paddingHorizontal: gap.m,
    paddingVertical: gap.s,
    backgroundColor: '#fff1f0',
    fontSize: font.s,
    color: color.brand,
  },
  about: {
    marginHorizontal: gap.m,
    paddingVertical: gap.m,
    gap: gap.xs,
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  name: {fontSize: font.l, fontWeight: 'bold', color: color.text},
  description: {fontSize: px2dp(12), lineHeight: px2dp(18), color: color.soft},
  heading: {padding: gap.m, fontSize: font.l, fontWeight: 'bold', color: color.text},
})
