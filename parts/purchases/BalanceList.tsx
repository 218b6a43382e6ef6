import {balanceTypeMap, type FactoryBalance} from '@/api/balances'
import type {Id} from '@/api/common'
import {payWayMap} from '@/api/suppliers'
import {DateRange} from '@/components/DateRange'
import {type Fact, FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {SearchButton} from '@/components/SearchBar'
import {color} from '@/components/theme'
import {useFiltered} from '@/components/useFiltered'
import {money} from '@/core/money'
import type {PageAsk, PageOf} from '@/core/reply'
import {StatusBadge} from '../status/StatusBadge'

type Days = Record<'dateFrom' | 'dateTo', string>

interface BalanceListProps {
  title: string
  load: (ask: Days & PageAsk & {status: number}) => Promise<PageOf<FactoryBalance>>
  /** The other side. */
  partnerOf: (bill: FactoryBalance) => Fact
  /** What the first and the last day of a period are called. */
  ends: [from: string, to: string]
  /** How an amount of nothing shows, if not with its decimals. */
  zero?: string
  onOpen: (balanceId: Id) => void
}

/** The bills between an agent and a supplier, as one of them sees them. */
export function BalanceList({title, load, partnerOf, ends, zero, onOpen}: BalanceListProps) {
  const bills = useFiltered(
    (ask: Days & PageAsk) => load({...ask, status: 0}),
    {dateFrom: '', dateTo: ''},
    {refused: false},
  )
  const {dateFrom: from, dateTo: to} = bills.filter
  return (
    <Screen title={title}>
      <DateRange
        value={{from, to}}
        onChange={days => bills.edit({dateFrom: days.from, dateTo: days.to})}
      >
        <SearchButton onPress={() => bills.search()} />
      </DateRange>
      <PagedList
        list={bills}
        row={bill => (
          <FactRow
            facts={[
              partnerOf(bill),
              [
                ['结算金额：', money(bill.amount, {zero, missing: '￥0'}), color.ok],
                ['支付类型：', payWayMap[bill.payWay], color.ok],
              ],
              ['结算类型：', balanceTypeMap[bill.balanceType], color.ok],
              ['结算状态：', <StatusBadge key="status" of="balance" status={bill.status} />],
              [ends[0], bill.startTime, color.ok],
              [ends[1], bill.endTime, color.ok],
            ]}
            onPress={() => onOpen(bill.id)}
          />
        )}
      />
    </Screen>
  )
}
