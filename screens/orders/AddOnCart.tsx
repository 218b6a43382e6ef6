import type {addOnCart, FeastOrderAddCartItem as Line} from '@/api/addOnCart'
import {BarButton} from '@/components/BarButton'
import {MainButton} from '@/components/MainButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, confirm, toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {LineDialogs} from '@/parts/goods/EditedLine'
import {type GoodsPickers, OrderGoodsCard} from '@/parts/goods/OrderGoodsCard'
import {useLineEditor} from '@/parts/goods/useLineEditor'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'

interface AddOnCartProps
  extends ScreenProps<'BanquetOrderDetailAddProd' | 'AgentFeastOrderAddProductList'> {
  /** The cart of the user's role. */
  requests: typeof addOnCart.cust
  pickers: GoodsPickers
}

/** Goods gathered to be added to a feast order in one go. */
export function AddOnCart({navigation, route, requests, pickers}: AddOnCartProps) {
  const {id: feastOrderId, callback} = route.params
  const cart = useRecord(async () =>
    accept(await requests.getFeastOrderAddCartList({feastOrderId})),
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
      <Page onRefresh={cart.load}>
        <OrderGoodsCard
          lines={lines}
          editor={editor}
          pickers={pickers}
          reload={cart.reload}
          hasGifts
          empty={cart.data && '暂无加单商品'}
          onPicture={viewPicture(navigation)}
        />
        <MainButton text="生成加单" onPress={() => void askToSubmit()} />
      </Page>
      <LineDialogs editor={editor} />
    </Screen>
  )
}
