import type {FeastCartItem} from '@/api/feast'
import {lineTotal, money} from '@/core/money'
import {cartFace} from './cartFace'
import {SettledGoods} from './SettledGoods'
import {SettledLine} from './SettledLine'

interface SettledCartProps {
  title: string
  cartList: Omit<FeastCartItem, 'remark'>[]
  totalAmount: number
}

/** What is being ordered out of a cart whose goods cost money. */
export const SettledCart = ({title, cartList, totalAmount}: SettledCartProps) => (
  <SettledGoods title={title} total={`￥${totalAmount}`}>
    {cartList.map(line => (
      <SettledLine
        key={line.id}
        {...cartFace(line)}
        specification={line.specification}
        price={`￥${line.price}`}
        count={`${line.count}${line.unitName}`}
        subtotal={money(lineTotal(line.count, line.price))}
      />
    ))}
  </SettledGoods>
)
