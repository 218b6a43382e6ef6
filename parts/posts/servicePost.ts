import type {ServicePost} from '@/api/publishInfo'
import {money} from '@/core/money'

type Price = Pick<ServicePost, 'price' | 'priceEnd' | 'unitName'>

/** Posts carry no kind of price: it follows from the two amounts. */
export function priceText({price, priceEnd, unitName}: Price): string {
  if (priceEnd) return `${money(price)}~${money(priceEnd, {sign: ''})} 元`
  if (price > 0) return `${money(price)}元/${unitName}`
  return price === 0 ? '免费' : '价格面议'
}
