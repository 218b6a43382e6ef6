import {accept, rowsOf} from '@/core/reply'
import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {MallCart} from './MallCart'

/** What the customer would like to have for points. */
export default function PointsCart({navigation}: ScreenProps<'PointsCart'>) {
  return (
    <MallCart
      load={load}
      setCount={(cartId, count) =>
        dispatch({
          type: 'points/updatePointsProductsCart',
          payload: {cartId, count},
        }).then(accept)
      }
      remove={cartIds =>
        dispatch({type: 'points/delPointsProductsCart', payload: {cartIds}}).then(accept)
      }
      faceOf={({productName, imgUrl, pointCount}) => ({
        name: `${productName.slice(0, 8)}...`,
        imgUrl,
        price: `${pointCount}积分`,
      })}
      priceOf={line => line.pointCount}
      writeTotal={total => `${total.toFixed(0)}积分`}
      onSettle={cartIds => {
        dispatch({type: 'points/save', payload: {cartIds}})
        navigation.navigate('PointsPay')
      }}
    />
  )
}

async function load() {
  const cartList = rowsOf(accept(await dispatch({type: 'points/getPointsCartList'})))
  dispatch({type: 'points/save', payload: {cartList}})
  return cartList
}
