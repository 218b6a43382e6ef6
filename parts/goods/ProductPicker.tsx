import {type ReactElement, useState} from 'react'
import type {Id} from '@/api/common'
import type {QuantityDialogProps} from '@/components/QuantityDialog'
import {SearchBar} from '@/components/SearchBar'
import {EstimateDialog} from './EstimateDialog'
import {ProductColumns} from './ProductColumns'
import type {Catalogue} from './useCatalogue'

interface SoldProduct {
  id: Id
  feastProdUnitId: Id
  unitName: string
}

export type DialogLook = Pick<QuantityDialogProps, 'title' | 'label' | 'note' | 'min'>

interface ProductPickerProps<Row> {
  catalogue: Catalogue<Row>
  /** Draws a product. `pick` asks for its quantity, in the unit of the product that it gets. */
  row: (product: Row, pick: (product: Row) => void) => ReactElement
  /** How the quantity is asked for. */
  dialog?: DialogLook
  /** The dialog closes when that is done. */
  onAdd: (product: Row, count: number) => unknown
}

/** Adds goods of a catalogue to something, one product after the other. Belongs under `Screen`. */
export function ProductPicker<Row extends SoldProduct>(props: ProductPickerProps<Row>) {
  const {catalogue, row, dialog, onAdd} = props
  const [picked, pick] = useState<Row>()
  return (
    <>
      <SearchBar
        value={catalogue.text}
        onChange={catalogue.setText}
        onSearch={catalogue.search}
        placeholder="搜索商品"
      />
      <ProductColumns catalogue={catalogue} row={product => row(product, pick)} />
      <EstimateDialog
        visible={picked !== undefined}
        unit={picked?.unitName}
        onClose={() => pick(undefined)}
        onDone={count => onAdd(picked!, count)}
        {...dialog}
      />
    </>
  )
}
