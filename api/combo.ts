import type {PageAsk, PageOf} from '@/core/reply'
import type {Id, PlaceAsk} from './common'
import {post} from './operation'

export interface ComboItem {
  id: Id
  imgUrl: string
  name: string
  unitName: string
  count: number
  /** The item's own price for one unit. */
  originPrice: number
  /** HTML. */
  description: string | null
}

/** Several banquet products sold together at one price. */
export interface Combo {
  /** The id of the product that stands for the combo. */
  id: Id
  comboName: string
  comboDesc: string
  price: number
  originPrice: number
  startTime: string
  endTime: string
  items: ComboItem[]
}

export const combo = {
  page: post<PlaceAsk & PageAsk, PageOf<Combo>>('/combo/page', {list: [{items: []}]}),
  detail: post<{feastProductId: Id}, Combo>('/combo/detail', {items: []}),
}
