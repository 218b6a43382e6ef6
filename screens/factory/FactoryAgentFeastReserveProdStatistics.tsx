import {Image, StyleSheet, View} from 'react-native'
import {factoryProducts} from '@/api/factoryProducts'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {px2dp, topInset} from '@/components/metrics'
import {OutlineButton} from '@/components/OutlineButton'
import {storedImage} from '@/components/remoteImages'
import {SearchBar} from '@/components/SearchBar'
import {color, gap} from '@/components/theme'
import {GoodsLine, GoodsPicture} from '@/parts/goods/GoodsLine'
import {ProductColumns} from '@/parts/goods/ProductColumns'
import {useCatalogue} from '@/parts/goods/useCatalogue'
import type {ScreenProps} from '../routes'

/** How much of the supplier's goods the banquets hold that families are planning. */
export default function FactoryAgentFeastReserveProdStatistics({
  navigation,
}: ScreenProps<'FactoryAgentFeastReserveProdStatistics'>) {
  const {getPlannedCategories, getPlannedPage} = factoryProducts
  const catalogue = useCatalogue(getPlannedCategories, getPlannedPage, {
    pageSize: 30,
    keepsCategory: true,
    refused: false,
    lost: false,
  })
  return (
    <View style={styles.screen}>
      <View style={styles.band}>
        <Image
          source={storedImage('custImg/FactoryFeastProdStatistics2.png')}
          style={styles.banner}
        />
        <Button style={styles.back} onPress={navigation.goBack} aria-label="返回" hitSlop={8}>
          <Icon name="md-arrow-back" size={24} color="#fff" />
        </Button>
      </View>
      <SearchBar
        value={catalogue.text}
        onChange={catalogue.setText}
        onSearch={catalogue.search}
        placeholder="搜索商品"
      />
      <ProductColumns
        catalogue={catalogue}
        row={({name, prodImgUrl, specification, count, miniUnitName}) => (
          <View style={styles.row}>
            <GoodsLine
              picture={<GoodsPicture url={prodImgUrl} size={92} />}
              name={name}
              specification={specification}
              facts={[`预购数量：${count == null ? '' : count.toFixed(2) + miniUnitName}`]}
              foot={
                <OutlineButton
                  text="商 城 调 价"
                  tint={color.brand}
                  style={styles.price}
                  onPress={() => navigation.navigate('factoryProdManageList')}
                />
              }
            />
          </View>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: color.page},
  band: {paddingTop: topInset, alignItems: 'center', backgroundColor: color.brand},
  banner: {width: px2dp(375), height: px2dp(91)},
  back: {position: 'absolute', top: topInset + gap.m, left: gap.m, padding: gap.xs},
  row: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: color.line},
  price: {alignSelf: 'flex-end', marginTop: gap.xs},
})
