import type {ReactNode} from 'react'
import {firstDay, lastYear, monthText, parseDate} from '@/core/dates'
import {RowPicker} from './RowPicker'

interface MonthPickerProps {
  /** "2026-05"; without one the picker opens on this month. */
  value: string
  onPick: (month: string) => void
  title: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

const firstYear = firstDay.getFullYear()

const columns = [
  Array.from({length: lastYear - firstYear + 1}, (_, i) => `${firstYear + i}年`),
  Array.from({length: 12}, (_, i) => `${i + 1}月`),
]

export function MonthPicker({value, onPick, ...rest}: MonthPickerProps) {
  const start = () => {
    const month = parseDate(value) ?? new Date()
    return [month.getFullYear() - firstYear, month.getMonth()]
  }
  const pick = ([year, month]: number[]) => onPick(monthText(new Date(firstYear + year, month)))
  return <RowPicker columns={columns} start={start} onPick={pick} {...rest} />
}
