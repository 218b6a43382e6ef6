import {Fragment, type ReactNode} from 'react'
import type {Id} from '@/api/common'
import {Empty} from '@/components/Empty'
import {Page} from '@/components/Page'

interface WholeListProps<Row> {
  /** Undefined until they have come. */
  rows: Row[] | undefined
  children: (row: Row) => ReactNode
}

/** The rows of a list that comes whole. */
export const WholeList = <Row extends {id: Id}>({rows, children}: WholeListProps<Row>) => (
  <Page>
    {rows?.map(row => (
      <Fragment key={row.id}>{children(row)}</Fragment>
    ))}
    {rows?.length === 0 && <Empty text="暂无数据" />}
  </Page>
)
