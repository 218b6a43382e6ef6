import {ScrollView, StyleSheet, Text, View} from 'react-native'
import type {addOnCart, FeastOrderAddCartItem as Line} from '@/api/addOnCart'
import {BarButton} from '@/components/BarButton'
import {InfoCard} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {RefreshControl} from '@/components/RefreshControl'
import {Screen} from '@/components/Screen'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {SalesType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {lineTotal, totalOf} from '@/core/money'
import {accept, rowsOf} from '@/core/reply'
import {EditedLine, LineDialogs} from '@/parts/goods/EditedLine'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import type {ScreenProps} from '../routes'

interface AddOnCartProps
  extends ScreenProps<'BanquetOrderDetailAddProd' | 'AgentFeastOrderAddProductList'> {
  /** The cart of the user's role. */
  requests: typeof addOnCart.cust
  /** What each button opens to add goods; `reload` follows each product added there. */
  pickers: Record<string, (reload: () => void) => void>
}

/** Goods gathered to be added to a feast order in one go. */
export function AddOnCart({navigation, route, requests, pickers}: AddOnCartProps) {
  const {id: feastOrderId, callback} = route.params
  const cart = useRecord(async () =>
    rowsOf(accept(await requests.getFeastOrderAddCartList({feastOrderId}))),
  )
  // Goods whose submission was lost may lie in the order already.
  const cartAndOrder = {
    ...cart,
    reload() {
      callback?.()
      return cart.reload()
    },
  }
  const editor = useLineEditor<Line>({
    on: cart,
    change: cart.change,
    setCount: (cartId, count) => requests.updateItemCount({cartId, count}),
    setRemark: (cartId, remark) => requests.updateItemRemark({cartId, remark}),
    remove: cartId => requests.delItem({cartId}),
  })
  const {data: lines = []} = cart

  const clear = useAction(
    async () => {
      accept(await requests.del({feastOrderId}))
      cart.change(() => [])
      toast.success('清理成功')
    },
    {on: cart},
  )
  const submit = useAction(
    async () => {
      accept(await requests.submit({feastOrderId}))
      void alert('提示', '生成订单成功，请去订单查看').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: cartAndOrder},
  )
  const askToClear = async () => {
    if (await confirm({title: '提示', message: '是否清除加单商品', verb: '清除'})) await clear()
  }
  const askToSubmit = async () => {
    if (lines.length === 0) return toast.fail('请添加商品后提交')
    const message = '是否确认生成宴席加单'
    if (await confirm({title: '提示', message, verb: '生成'})) await submit()
  }

  return (
    <Screen
      title="宴席加单"
      retry={cart.retry}
      rightView={
        lines.length > 0 && <BarButton text="清除加单" onPress={() => void askToClear()} />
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
                  onPress={() => open(() => void cart.reload())}
                />
              ))}
            </View>
          }
        >
          <View style={styles.totals}>
            <Total label="总计：" lines={lines} salesType={SalesType.goods} />
            <Total label="赠品总计：" lines={lines} salesType={SalesType.gift} />
          </View>
          {cart.data?.length === 0 && <Text style={styles.empty}>暂无加单商品</Text>}
          {lines.map((line, index) => (
            <EditedLine
              key={line.id}
              line={{
                ...line,
                name: line.productName,
                imgUrl: line.prodImgUrl,
                unitName: line.productUnitName,
                isGift: line.salesType === SalesType.gift,
              }}
              position={index + 1}
              facts={[`价格：￥${line.price}`, `小计：￥ ${lineTotal(line.count, line.price)}`]}
              editor={editor}
              onPicture={url => navigation.navigate('ImageViewer', {images: [{url}], index: 0})}
            />
          ))}
        </InfoCard>
        <MainButton text="生成加单" onPress={() => void askToSubmit()} />
      </ScrollView>
      <LineDialogs editor={editor} />
    </Screen>
  )
}

/** What the goods or the gifts among the lines cost. */
const Total = ({label, lines, salesType}: {label: string; lines: Line[]; salesType: number}) => (
  <Text style={styles.total}>
    {label}
    <Text style={styles.amount}>
      {totalOf(lines.filter(line => line.salesType === salesType)).toFixed(2)}
    </Text>{' '}
    元
  </Text>
)

const styles = StyleSheet.create({
  pickers: {flexDirection: 'row', gap: gap.s},
  totals: {marginBottom: gap.s},
  total: {fontSize: font.m, lineHeight: 24, color: color.soft},
  amount: {fontSize: font.l, fontWeight: 'bold', color: color.price},
  empty: {paddingVertical: gap.xl, textAlign: 'center', fontSize: font.m, color: color.faint},
})
