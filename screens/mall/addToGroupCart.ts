import type {Id} from '@/api/common'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'

export async function addToGroupCart(groupbuyProductId: Id, count: number) {
  accept(await run(groupBuy).addCart({count, groupbuyProductId}))
  toast.success('成功加入购物车', 1)
}
