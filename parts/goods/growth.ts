import type {Id} from '@/api/common'
import {inHundredths} from '@/core/money'

interface Counted {
  /** Says how the line stands: it is another one once the count has changed. */
  id: string
  line: Id
  count: number
}

/** Lines as `useCreation` reads them where their counts change instead of new lines coming. */
export const countedLine = (line: Id, count: number | null): Counted => ({
  id: `${line} ${count}`,
  line,
  count: count ?? 0,
})

/** How much a line has grown. */
export const growthOf = ({line, count}: Counted, before: Counted[]) =>
  inHundredths(count - (before.find(each => each.line === line)?.count ?? 0))
