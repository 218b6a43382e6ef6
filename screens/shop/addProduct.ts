import type {FeastProduct} from '@/api/feast'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {banquet} from '@/models/banquet'
import {run} from '@/models/run'

type SoldProduct = Pick<FeastProduct, 'id' | 'feastProdUnitId'>

/** Adds a product to the cart in the sales unit in which it is shown. */
export async function addProduct({id, feastProdUnitId}: SoldProduct, count: number) {
  const payload = {count, feastProductId: id, feastProductUnitId: feastProdUnitId}
  accept(await run(banquet).addCart(payload))
  toast.success('成功加入购物车', 1)
}
