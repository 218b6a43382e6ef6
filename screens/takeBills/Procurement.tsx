import {type ReactNode, useState} from 'react'
import type {Id} from '@/api/common'
import type {BilledGoods} from '@/api/takeBills'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {QuantityDialog} from '@/components/QuantityDialog'
import {color} from '@/components/theme'
import {BillGoods} from '@/parts/takeBills/BillGoods'

interface ProcurementProps<Line> {
  lines: Line[]
  /** The quantity to get where somebody has set one, and how it is called. */
  quantityOf: (line: Line) => number | null | undefined
  quantityLabel: string
  /** The dialog that asks closes when that is done. */
  onQuantity: (line: Id, count: number) => unknown
  onRemark?: (line: Line) => void
  submitText: string
  onSubmit: () => void
  onPicture: (url: string) => void
  /** Cards over the goods. */
  children: ReactNode
}

/** What is about to be got for a take bill: the quantities are settled, then the order goes out. Belongs right under `Screen`. */
export function Procurement<Line extends BilledGoods & {count: number}>(
  props: ProcurementProps<Line>,
) {
  const {lines, quantityOf, quantityLabel, onQuantity, onRemark} = props
  const {submitText, onSubmit, onPicture, children} = props
  const [counted, setCounted] = useState<Line>()
  return (
    <>
      <Page>
        {children}
        <BillGoods
          actions={<OutlineButton text={submitText} tint={color.brand} onPress={onSubmit} />}
          lines={lines}
          factsOf={line => [
            `订单数：${line.count} ${line.productUnitName}`,
            quantityOf(line) != null &&
              `${quantityLabel}${quantityOf(line)} ${line.productUnitName}`,
          ]}
          controls={line => (
            <OutlineButton text="修改" tint={color.link} onPress={() => setCounted(line)} />
          )}
          onRemark={onRemark}
          onPicture={onPicture}
        />
      </Page>
      <QuantityDialog
        visible={counted !== undefined}
        min={0.1}
        start={counted?.count}
        onClose={() => setCounted(undefined)}
        onDone={quantity => onQuantity(counted!.id, quantity)}
      />
    </>
  )
}
