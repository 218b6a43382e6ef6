import {useIsFocused} from '@react-navigation/native'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {emit} from '@/core/events'
import {Code} from '@/core/reply'
import {isSignedIn} from '@/models/restoreLogin'
import {useModel} from '@/models/store'
import {type ChosenGoods, useAdding} from '../goods/useAdding'
import {noneChosen} from './BuyRow'
import type {Cart} from './carts'

interface AddingOptions {
  /** For who isn't signed in, or no longer is for the server. */
  openLogin?: () => void
  /** Says that it has worked. */
  succeed?: () => void
}

const sayAdded = () => toast.success('成功加入购物车', 1)

/** Puts so many of the goods in front into a cart. */
export function useAddToCart(
  cart: Cart,
  goods: ChosenGoods | undefined,
  {openLogin, succeed = sayAdded}: AddingOptions,
) {
  const isLogin = useModel('user', user => user.isLogin)
  // Its page stays open under the cart, in which everything may have changed meanwhile.
  const isInFront = useIsFocused()
  const create = useAdding(cart, isInFront && isLogin ? goods : undefined)
  const add = useAction(
    async (product: ChosenGoods, count: number) => {
      if (openLogin && !(await isSignedIn())) {
        openLogin()
        // What was chosen is still there afterwards.
        return false
      }
      await create({product, count})
      succeed()
      emit(cart.change)
    },
    {
      refused({code, msg}) {
        if (code === Code.notLoggedIn && openLogin) openLogin()
        else toast.fail(msg)
      },
      on: {loadAnew: () => emit(cart.change)},
    },
  )

  return async (count: number | undefined) => {
    if (!count) return toast.fail(noneChosen)
    return goods ? add(goods, count) : toast.info('加载中...')
  }
}
