import {StyleSheet, Text} from 'react-native'
import {type CookProduct, assortment} from '@/api/assortment'
import {Card} from '@/components/Card'
import {FilterBar} from '@/components/FilterBar'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchBox} from '@/components/SearchBar'
import {color, font} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {money} from '@/core/money'
import type {PageOf} from '@/core/reply'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

/** What the platform advises cooks to serve, and what they earn by it. */
export default function CookFeastRecomProdList({
  navigation,
}: ScreenProps<'CookFeastRecomProdList'>) {
  const products = useFiltered(
    assortment.cook.recomProductList,
    {productName: ''},
    {pageOf: (data: {pageList: PageOf<CookProduct>}) => data.pageList, refused: false},
  )
  const showPicture = viewPicture(navigation)
  const search = () => products.search()
  return (
    <Screen title="推荐宴席商品">
      <FilterBar onSearch={search}>
        <SearchBox
          value={products.filter.productName}
          onChange={productName => products.edit({productName})}
          onSearch={search}
          placeholder="请输入商品名称"
        />
      </FilterBar>
      <PagedList
        list={products}
        keyExtractor={({id, feastProdUnitId}) => `${id}-${feastProdUnitId}`}
        row={product => <AdvisedProduct product={product} onPicture={showPicture} />}
      />
    </Screen>
  )
}

interface AdvisedProductProps {
  product: CookProduct
  onPicture: (url: string) => void
}

function AdvisedProduct({product, onPicture}: AdvisedProductProps) {
  const {name, imgUrl, specification, price, profitAmount, unitName} = product
  const each = (amount: number | null) => `${money(amount ?? 0, {sign: ''})}/${unitName}`
  return (
    <Card>
      <GoodsLine
        picture={<GoodsPicture url={imgUrl} size={110} onPress={() => onPicture(imgUrl)} />}
        name={name}
        facts={[
          `规格：${specification}`,
          <Text key="price" style={styles.price}>
            宴席价：{each(price)}
          </Text>,
          <Text key="profit" style={styles.profit}>
            提成：{each(profitAmount)}
          </Text>,
        ]}
      />
    </Card>
  )
}

const styles = StyleSheet.create({
  price: {color: color.ok},
  profit: {fontSize: font.l, lineHeight: 24, fontWeight: 'bold', color: color.price},
})
