import {useCallback} from 'react'
import {addOnCart} from '@/api/addOnCart'
import {type OrderableProduct, orderGoods} from '@/api/orderGoods'
import {Screen} from '@/components/Screen'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {OrderableRow} from '@/parts/goods/OrderableRow'
import {ProductPicker} from '@/parts/goods/ProductPicker'
import {useCatalogue} from '@/parts/goods/useCatalogue'
import type {ScreenProps} from '../routes'

/** What a customer can add to an order. Stays open while one product after the other is added. */
export default function BanquetOrderDetailProductList({
  navigation,
  route,
}: ScreenProps<'BanquetOrderDetailProductList'>) {
  const {orderId, callback} = route.params
  const catalogue = useCatalogue(orderGoods.agent.categoryList, orderGoods.agent.getProductList)
  const showPicture = useCallback(
    (url: string) => navigation.navigate('ImageViewer', {images: [{url}], index: 0}),
    [navigation],
  )
  const addItem = useAction(
    async ({id, feastProdUnitId}: OrderableProduct, count: number) => {
      const goods = {feastProductId: id, feastProductUnitId: feastProdUnitId}
      accept(await addOnCart.cust.addItem({feastOrderId: orderId, count, ...goods}))
      toast.success('添加成功', 0.5)
      callback?.()
    },
    {isParallel: true, on: {reload: async () => callback?.()}},
  )

  return (
    <Screen title="宴席加单">
      <ProductPicker
        catalogue={catalogue}
        row={(product, pick) => (
          <OrderableRow product={product} onPicture={showPicture} onAdd={pick} />
        )}
        dialog={{min: 1}}
        onAdd={addItem}
      />
    </Screen>
  )
}
