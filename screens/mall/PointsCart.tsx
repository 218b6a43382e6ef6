import {points} from '@/models/points'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {MallCart} from './MallCart'

/** What the customer would like to have for points. */
export default function PointsCart({navigation}: ScreenProps<'PointsCart'>) {
  return (
    <MallCart
      load={load}
      setCount={(cartId, count) => run(points).updatePointsProductsCart({cartId, count})}
      remove={cartIds => run(points).delPointsProductsCart({cartIds})}
      faceOf={({productName, imgUrl, pointCount, unitName}) => ({
        name: `${productName.slice(0, 8)}...`,
        imgUrl,
        price: `${pointCount}积分`,
        unitName,
      })}
      priceOf={line => line.pointCount}
      writeTotal={total => `${total.toFixed(0)}积分`}
      onSettle={cartIds => {
        run(points).save({cartIds})
        navigation.navigate('PointsPay')
      }}
    />
  )
}

async function load() {
  const cartList = await run(points).getPointsCartList()
  run(points).save({cartList})
  return cartList
}
