import {useAction} from '@/components/useAction'
import {money} from '@/core/money'
import {accept, rowsOf} from '@/core/reply'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'
import {cartFace} from '@/parts/shop/cartFace'
import {loadCartSum} from '@/parts/shop/loadCartSum'
import type {ScreenProps} from '../routes'
import {MallCart} from './MallCart'

/** The customer's group-buy cart in the district of the service place. */
export default function GroupCart({navigation}: ScreenProps<'GroupCart'>) {
  // Also after a lost answer: the server may have done it all the same.
  const loadSum = useAction(() => loadCartSum('groupBuy'), {isParallel: true})
  return (
    <MallCart
      load={load}
      setCount={(cartId, count) =>
        dispatch({type: 'groupBuy/modifycarts', payload: {cartId, count}})
          .then(accept)
          .finally(() => void loadSum())
      }
      remove={groupbuyCartIdList =>
        dispatch({type: 'groupBuy/delcarts', payload: {groupbuyCartIdList}})
          .then(accept)
          .finally(() => void loadSum())
      }
      faceOf={line => ({...cartFace(line), price: `￥${line.price}`})}
      priceOf={line => line.price}
      writeTotal={money}
      onSettle={cartIds => {
        dispatch({type: 'groupBuy/save', payload: {cartIds}})
        navigation.navigate('GroupSettle')
      }}
    />
  )
}

async function load() {
  const reply = await dispatch({type: 'groupBuy/getcarts', payload: servicePlace()})
  const cartList = rowsOf(accept(reply).cartList)
  dispatch({type: 'groupBuy/save', payload: {cartList}})
  return cartList
}
