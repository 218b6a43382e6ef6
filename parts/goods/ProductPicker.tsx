import {type ReactElement, useState} from 'react'
import type {OrderableProduct} from '@/api/assortment'
import type {QuantityDialogProps} from '@/components/QuantityDialog'
import {SearchBar} from '@/components/SearchBar'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import type {Basket} from './baskets'
import {EstimateDialog} from './EstimateDialog'
import {ProductColumns} from './ProductColumns'
import {useAdding} from './useAdding'
import type {Catalogue} from './useCatalogue'

type DialogLook = Pick<QuantityDialogProps, 'title' | 'label' | 'note' | 'min'>

export interface ProductPickerProps<Product> {
  catalogue: Catalogue<Product>
  /** Draws a product. `pick` asks for its quantity, in the unit of the product that it gets. */
  row: (product: Product, pick: (product: Product) => void) => ReactElement
  /** How the quantity is asked for. */
  dialog?: DialogLook
  /** What the goods are added to. */
  basket: Basket
  success?: string
  /** What a lost answer shows. */
  lost?: string
  /** Follows each product added; also a lost answer, behind which there may be one. */
  onAdded?: () => void
}

/** Adds goods of a catalogue to something, one product after the other. Belongs under `Screen`. */
export function ProductPicker<Product extends OrderableProduct>(
  props: ProductPickerProps<Product>,
) {
  const {catalogue, row, dialog, basket, success = '添加成功', lost, onAdded} = props
  const [picked, setPicked] = useState<Product>()
  const create = useAdding(basket, picked)
  const add = useAction(
    async (product: Product, count: number) => {
      await create({product, count})
      toast.success(success, 0.5)
      onAdded?.()
    },
    {on: {loadAnew: onAdded}, lost},
  )
  return (
    <>
      <SearchBar
        value={catalogue.text}
        onChange={catalogue.setText}
        onSearch={catalogue.search}
        placeholder="搜索商品"
      />
      <ProductColumns catalogue={catalogue} row={product => row(product, setPicked)} />
      <EstimateDialog
        visible={picked !== undefined}
        unit={picked?.unitName}
        onClose={() => setPicked(undefined)}
        onDone={count => add(picked!, count)}
        {...dialog}
      />
    </>
  )
}
