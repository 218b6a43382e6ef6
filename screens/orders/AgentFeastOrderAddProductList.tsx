import {addOnCart} from '@/api/addOnCart'
import {feastOrders} from '@/api/feastOrders'
import type {ScreenProps} from '../routes'
import {AddOnCart} from './AddOnCart'

/** What an agent is about to add to an order, gifts among it. */
export default function AgentFeastOrderAddProductList(
  props: ScreenProps<'AgentFeastOrderAddProductList'>,
) {
  const {navigation, route} = props
  const pick = (type: 'addLog' | 'addLogBonus') => (callback: () => void) =>
    navigation.navigate('feastReserveOrderAddProduct', {orderId: route.params.id, type, callback})
  const pickers = {添加赠品: pick('addLogBonus'), 添加商品: pick('addLog')}
  return (
    <AddOnCart
      {...props}
      requests={addOnCart.agent}
      loadOrder={() => feastOrders.agent.detail({feastOrderId: route.params.id})}
      pickers={pickers}
    />
  )
}
