import {useTelling} from '@/components/useTelling'
import {money} from '@/core/money'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {cartFace} from '@/parts/shop/cartFace'
import {loadCartSum} from '@/parts/shop/loadCartSum'
import type {ScreenProps} from '../routes'
import {MallCart} from './MallCart'

/** The customer's group-buy cart in the district of the service place. */
export default function GroupCart({navigation}: ScreenProps<'GroupCart'>) {
  // Also after a lost answer: the server may have done it all the same.
  const tell = useTelling()
  const loadSum = () => tell(() => loadCartSum('groupBuy'))
  return (
    <MallCart
      load={load}
      setCount={(cartId, count) =>
        run(groupBuy)
          .modifycarts({cartId, count})
          .finally(() => void loadSum())
      }
      remove={groupbuyCartIdList =>
        run(groupBuy)
          .delcarts({groupbuyCartIdList})
          .finally(() => void loadSum())
      }
      faceOf={line => ({...cartFace(line), price: `￥${line.price}`, unitName: line.unitName})}
      priceOf={line => line.price}
      writeTotal={money}
      onSettle={cartIds => {
        run(groupBuy).save({cartIds})
        navigation.navigate('GroupSettle')
      }}
    />
  )
}

async function load() {
  const {cartList} = await run(groupBuy).getcarts(servicePlace())
  run(groupBuy).save({cartList})
  return cartList
}
