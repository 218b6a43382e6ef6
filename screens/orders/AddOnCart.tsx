import type {addOnCart, FeastOrderAddCartItem as Line} from '@/api/addOnCart'
import type {FeastOrder} from '@/api/feastOrders'
import {BarButton} from '@/components/BarButton'
import {MainButton} from '@/components/MainButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {LogType} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {type GoodsPickers, EditedGoods} from '@/parts/goods/EditedGoods'
import {LineDialogs} from '@/parts/goods/EditedLine'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {useSubOrderCreation} from './useSubOrderCreation'

interface AddOnCartProps
  extends ScreenProps<'BanquetOrderDetailAddProd' | 'AgentFeastOrderAddProductList'> {
  /** The cart of the user's role. */
  requests: typeof addOnCart.cust
  loadOrder: () => Promise<FeastOrder>
  pickers: GoodsPickers
}

/** Goods gathered to be added to a feast order in one go. */
export function AddOnCart(props: AddOnCartProps) {
  const {navigation, route, requests, loadOrder, pickers} = props
  const {id: feastOrderId, callback} = route.params
  const create = useSubOrderCreation({
    operateType: LogType.added,
    loadOrder,
    send: () => requests.submit({feastOrderId}),
  })
  const cart = useRecord(() => requests.getFeastOrderAddCartList({feastOrderId}))
  const editor = useLineEditor<Line>({
    on: cart,
    change: cart.change,
    setCount: (cartId, count) => requests.updateItemCount({cartId, count}),
    setRemark: (cartId, remark) => requests.updateItemRemark({cartId, remark}),
    remove: cartId => requests.delItem({cartId}),
  })
  const {data: lines} = cart

  const clear = useAction(
    async () => {
      const message = '是否清除加单商品'
      if (!(await confirm({title: '提示', message, verb: '清除'}))) return false
      await requests.del({feastOrderId})
      cart.change(() => [])
      toast.success('清理成功')
    },
    {on: cart},
  )
  const submit = useAction(
    async () => {
      if (!lines?.length) return toast.fail('请添加商品后提交')
      const goods = lines.map(({productUnitName, ...line}) => ({
        ...line,
        unitName: productUnitName,
      }))
      const message = '是否确认生成宴席加单'
      if (!(await confirm({title: '提示', message, verb: '生成'}))) return false
      const {form: added} = await create(goods)
      // What an earlier press has made holds none of these: they can be sent as another.
      if (added !== goods) return await cart.loadInPlace()
      void alert('提示', '生成订单成功，请去订单查看').then(() => {
        navigation.goBack()
        callback?.()
      })
    },
    {on: {loadAnew: callback, loadInPlace: cart.loadInPlace}},
  )

  if (!lines) return <Screen title="宴席加单" retry={cart.retry} />
  return (
    <Screen
      title="宴席加单"
      rightView={lines.length > 0 && <BarButton text="清除加单" onPress={() => void clear()} />}
    >
      <Page onRefresh={cart.loadInPlace}>
        <EditedGoods
          lines={lines}
          editor={editor}
          pickers={pickers}
          reload={cart.loadAnew}
          hasGifts
          empty="暂无加单商品"
          onPicture={viewPicture(navigation)}
        />
        <MainButton text="生成加单" onPress={() => void submit()} />
      </Page>
      <LineDialogs editor={editor} />
    </Screen>
  )
}
