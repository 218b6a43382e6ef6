import {textOf, type Wire} from '../requests'
import type {KeptFeastOrder} from './records'

/** The orders that were opened on these days or between them; an empty day sets no bound. */
export function openedBetween(
  orders: KeptFeastOrder[],
  ask: Wire<{startDate: string; endDate: string}>,
) {
  const [start, end] = [textOf(ask, 'startDate'), textOf(ask, 'endDate')]
  return orders.filter(({createTime}) => {
    const day = createTime.slice(0, 10)
    return day >= start && (!end || day <= end)
  })
}
