import {type ReactNode, useState} from 'react'
import {firstDay, lastYear} from '@/core/dates'
import {WheelSheet} from './WheelSheet'

interface DatePickerProps {
  value?: Date
  onPick: (day: Date) => void
  min?: Date
  title: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Picks a day; opens on `value`, else on today. */
export function DatePicker(props: DatePickerProps) {
  const {value, onPick, min = firstDay, ...rest} = props
  const within = (day: Date) => (day < min ? min : day)
  const [draft, setDraft] = useState(() => within(value ?? new Date()))

  // Each wheel counts from the first number that the lower bound leaves it.
  const parts = partsOf(draft)
  const [year, month] = parts
  const first = partsOf(min)
  const isFirst = (depth: number) =>
    first.slice(0, depth).every((part, index) => part === parts[index])
  const from = [0, 1, 1].map((lowest, depth) => (isFirst(depth) ? first[depth] : lowest))
  const to = [lastYear, 12, daysOf(year, month)]

  const turn = (column: number, row: number) => {
    const [nextYear, nextMonth, nextDay] = parts.map((part, index) =>
      index === column ? from[column] + row : part,
    )
    // From the 31st the wheel of a shorter month stops at its last day.
    const day = Math.min(nextDay, daysOf(nextYear, nextMonth))
    setDraft(within(new Date(nextYear, nextMonth - 1, day)))
  }
  return (
    <WheelSheet
      columns={['年', '月', '日'].map((unit, column) =>
        Array.from({length: to[column] - from[column] + 1}, (_, i) => from[column] + i + unit),
      )}
      rows={parts.map((part, column) => part - from[column])}
      onTurn={turn}
      onOpen={() => setDraft(within(value ?? new Date()))}
      onDone={() => onPick(draft)}
      {...rest}
    />
  )
}

const partsOf = (day: Date) => [day.getFullYear(), day.getMonth() + 1, day.getDate()]
const daysOf = (year: number, month: number) => new Date(year, month, 0).getDate()
