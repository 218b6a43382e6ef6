import {type ReactElement, useState} from 'react'
import type {Id} from '@/api/common'
import {SearchBar} from '@/components/SearchBar'
import {EstimateDialog} from './EstimateDialog'
import {ProductColumns} from './ProductColumns'
import type {Catalogue} from './useCatalogue'

interface SoldProduct {
  id: Id
  feastProdUnitId: Id
  unitName: string
}

interface ProductPickerProps<Row> {
  catalogue: Catalogue<Row>
  /** Draws a product. `pick` asks for its quantity, in the unit of the product that it gets. */
  row: (product: Row, pick: (product: Row) => void) => ReactElement
  /** The smallest quantity. */
  min: number
  onAdd: (product: Row, count: number) => void
}

/** Adds goods of a catalogue to something, one product after the other. Belongs under `Screen`. */
export function ProductPicker<Row extends SoldProduct>(props: ProductPickerProps<Row>) {
  const {catalogue, row, min, onAdd} = props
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
        min={min}
        unit={picked?.unitName}
        onClose={() => pick(undefined)}
        onDone={count => onAdd(picked!, count)}
      />
    </>
  )
}
