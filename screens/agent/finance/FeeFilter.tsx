import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Worker} from '@/api/agent'
import {DateRange, type Days} from '@/components/DateRange'
import {FilterBar, FilterLabel} from '@/components/FilterBar'
import {color, font} from '@/components/theme'
import {thisMonth} from '@/core/dates'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {WorkerPicker} from '@/parts/people/WorkerPicker'

/** Whose expenses of which days a list shows. */
export interface FeeQuestion {
  days: Days
  /** Without a person the list shows everybody's. */
  person?: Pick<Worker, 'userId' | 'username'>
}

export const startQuestion = (): FeeQuestion => ({days: thisMonth()})

/** The question as the server wants it; its operations differ in what they call the person. */
export const askOf = ({days, person}: FeeQuestion) => ({
  dateFrom: days.from,
  dateTo: days.to,
  userId: person?.userId ?? '',
})

interface FeeFilterProps {
  list: {
    filter: FeeQuestion
    edit: (change: Pick<FeeQuestion, 'person'>) => void
    search: (change?: Pick<FeeQuestion, 'days'>) => void
  }
  /** Stands before the person. */
  label?: string
  /** A text to search for. */
  children?: ReactNode
}

/** A picked day counts at once, everything else with the next search. */
export function FeeFilter({list, label, children}: FeeFilterProps) {
  const {days, person} = list.filter
  const {canFilterExpensesByPerson} = useAgentUser()
  return (
    <>
      <DateRange label="单据日期：" value={days} onChange={picked => list.search({days: picked})} />
      {(canFilterExpensesByPerson || children) && (
        <FilterBar onSearch={() => list.search()}>
          {children}
          {canFilterExpensesByPerson && label && <Text style={styles.label}>{label}</Text>}
          {canFilterExpensesByPerson && (
            <WorkerPicker title="经手人" verb="选择" onPick={picked => list.edit({person: picked})}>
              <FilterLabel>{person?.username || '选择经手人'}</FilterLabel>
            </WorkerPicker>
          )}
        </FilterBar>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  label: {fontSize: font.m, color: color.soft},
})
