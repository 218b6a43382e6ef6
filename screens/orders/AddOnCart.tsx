import {useState} from 'react'
import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {FeastOrderAddCartItem as Line} from '@/api/addOnCart'
import {Button} from '@/components/Button'
import {Icon} from '@/components/Icon'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {RefreshControl} from '@/components/RefreshControl'
import {Screen} from '@/components/Screen'
import {TextDialog} from '@/components/TextDialog'
import {color, font, gap} from '@/components/theme'
import {SalesType} from '@/core/codes'
import {lineTotal} from '@/core/money'
import {EstimateDialog} from '@/parts/goods/EstimateDialog'
import {GoodsPicture, RemarkedLine} from '@/parts/goods/GoodsLine'
import type {ScreenProps} from '../routes'
import {type CartRequests, useAddOnCart} from './useAddOnCart'

interface AddOnCartProps
  extends ScreenProps<'BanquetOrderDetailAddProd' | 'AgentFeastOrderAddProductList'> {
  /** The cart of the user's role. */
  requests: CartRequests
  /** What each button opens to add goods; `reload` follows each product added there. */
  pickers: Record<string, (reload: () => void) => void>
}

/** Goods gathered to be added to a feast order in one go. */
export function AddOnCart({navigation, route, requests, pickers}: AddOnCartProps) {
  const {id: orderId, callback} = route.params
  const cart = useAddOnCart(orderId, requests, () => {
    navigation.goBack()
    callback?.()
  })
  const [counted, setCounted] = useState<Line>()
  const [remarked, setRemarked] = useState<Line>()
  const {lines = []} = cart

  return (
    <Screen
      title="宴席加单"
      rightView={
        lines.length > 0 && (
          <Button onPress={cart.clear}>
            <Text style={styles.clear}>清除加单</Text>
          </Button>
        )
      }
    >
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={() => void cart.load()} />}
      >
        <InfoCard
          title="订单商品"
          side={
            <View style={styles.pickers}>
              {Object.entries(pickers).map(([text, open]) => (
                <OutlineButton
                  key={text}
                  text={text}
                  tint={color.brand}
                  onPress={() => open(cart.load)}
                />
              ))}
            </View>
          }
        >
          <View style={styles.totals}>
            <Total label="总计：" lines={lines} salesType={SalesType.goods} />
            <Total label="赠品总计：" lines={lines} salesType={SalesType.gift} />
          </View>
          {cart.lines?.length === 0 && <Text style={styles.empty}>暂无加单商品</Text>}
          {lines.map((line, index) => {
            const {id, prodImgUrl, productName, count, productUnitName, price, remark} = line
            return (
              <RemarkedLine
                key={id}
                picture={
                  <GoodsPicture
                    url={prodImgUrl}
                    position={index + 1}
                    isFull
                    onPress={() =>
                      navigation.navigate('ImageViewer', {images: [{url: prodImgUrl}], index: 0})
                    }
                  />
                }
                name={productName}
                specification={line.specification}
                isGift={line.salesType === SalesType.gift}
                facts={[
                  `数量：${count} ${productUnitName}`,
                  `价格：￥${price}`,
                  `小计：￥ ${lineTotal(count, price)}`,
                ]}
                remark={remark}
                onEdit={() => setRemarked(line)}
              >
                <OutlineButton text="修改" tint={color.link} onPress={() => setCounted(line)} />
                <Button
                  style={styles.remove}
                  onPress={() => cart.remove(line)}
                  aria-label={`删除${productName}`}
                  hitSlop={8}
                >
                  <Icon name="ios-trash" size={24} color={color.faint} />
                </Button>
              </RemarkedLine>
            )
          })}
        </InfoCard>
        <MainButton text="生成加单" onPress={cart.submit} />
      </ScrollView>
      <EstimateDialog
        visible={counted !== undefined}
        start={counted?.count}
        min={0.1}
        unit={counted?.productUnitName}
        onClose={() => setCounted(undefined)}
        onDone={count => cart.setCount(counted!, count)}
      />
      <TextDialog
        visible={remarked !== undefined}
        title="编辑产品备注"
        placeholder="请输入产品备注"
        start={remarked?.remark}
        onClose={() => setRemarked(undefined)}
        onDone={remark => cart.setRemark(remarked!, remark)}
      />
    </Screen>
  )
}

/** What the goods or the gifts among the lines cost. */
function Total({label, lines, salesType}: {label: string; lines: Line[]; salesType: number}) {
  const total = lines
    .filter(line => line.salesType === salesType)
    .reduce((sum, {count, price}) => sum + lineTotal(count, price), 0)
  return (
    <Text style={styles.total}>
      {label}
      <Text style={styles.amount}>{total.toFixed(2)}</Text> 元
    </Text>
  )
}

const styles = StyleSheet.create({
  clear: {fontSize: font.m, color: '#fff'},
  pickers: {flexDirection: 'row', gap: gap.s},
  totals: {marginBottom: gap.s},
  total: {fontSize: font.m, lineHeight: 24, color: color.soft},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  empty: {paddingVertical: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
  remove: {width: 64, alignItems: 'center'},
})
