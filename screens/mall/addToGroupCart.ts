import type {Id} from '@/api/common'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'

export async function addToGroupCart(groupbuyProductId: Id, count: number) {
  accept(await dispatch({type: 'groupBuy/addCart', payload: {count, groupbuyProductId}}))
  toast.success('成功加入购物车', 1)
}
