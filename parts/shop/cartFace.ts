import type {FeastCartItem} from '@/api/feast'
import {ProductType} from '@/core/codes'

type Goods = Pick<FeastCartItem, 'productType' | 'comboName' | 'comboItems' | 'name' | 'imgUrl'>

/** What a cart line is shown as: a combo has its own name and the picture of its first item. */
export const cartFace = ({productType, comboName, comboItems, name, imgUrl}: Goods) =>
  productType === ProductType.combo
    ? {name: comboName, imgUrl: comboItems?.[0]?.imgUrl}
    : {name, imgUrl}
