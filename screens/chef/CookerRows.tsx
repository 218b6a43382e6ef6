import type {ReactElement} from 'react'
import type {Id} from '@/api/common'
import {PagedList} from '@/components/PagedList'
import {usePaged} from '@/components/usePaged'
import type {PageAsk, PageOf} from '@/core/reply'

interface CookerRowsProps<Row> {
  load: (ask: PageAsk & {cookerId: Id}) => Promise<PageOf<Row>>
  /** The chef's account; without it the list holds everybody's. */
  cookerId?: Id
  pageSize: number
  row: (row: Row) => ReactElement
  empty?: string
}

/** A list of something that belongs to chefs, such as their cookbooks or their banquets. */
export function CookerRows<Row>(props: CookerRowsProps<Row>) {
  const {load, cookerId = '', pageSize, row, empty} = props
  const rows = usePaged(load, {cookerId, pageSize}, {refused: false})
  return <PagedList list={rows} row={row} empty={empty} />
}
