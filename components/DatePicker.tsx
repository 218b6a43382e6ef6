import {type ReactNode, useState} from 'react'
import {firstDay} from '@/core/dates'
import {WheelSheet} from './WheelSheet'

interface DatePickerProps {
  value?: Date
  onPick: (day: Date) => void
  min?: Date
  max?: Date
  title?: string
  disabled?: boolean
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** No screen sets an upper bound further away than this. */
const lastDay = new Date(2099, 11, 31)

const numbers = (from: number, to: number, unit: string) =>
  Array.from({length: to - from + 1}, (_, i) => ({label: `${from + i}${unit}`, value: from + i}))

/** Picks a day; opens on `value`, else on today. */
export function DatePicker(props: DatePickerProps) {
  const {value, onPick, min = firstDay, max = lastDay, ...rest} = props
  const within = (day: Date) => (day < min ? min : day > max ? max : day)
  const [draft, setDraft] = useState(() => within(value ?? new Date()))

  const [year, month, day] = [draft.getFullYear(), draft.getMonth(), draft.getDate()]
  const isIn = (bound: Date, ofMonth: boolean) =>
    bound.getFullYear() === year && (!ofMonth || bound.getMonth() === month)
  const columns = [
    numbers(min.getFullYear(), max.getFullYear(), '年'),
    numbers(
      isIn(min, false) ? min.getMonth() + 1 : 1,
      isIn(max, false) ? max.getMonth() + 1 : 12,
      '月',
    ),
    numbers(
      isIn(min, true) ? min.getDate() : 1,
      isIn(max, true) ? max.getDate() : daysOf(year, month),
      '日',
    ),
  ]
  const turn = ([nextYear, nextMonth, nextDay]: number[]) => {
    // From the 31st the wheel of a shorter month stops at its last day.
    const last = daysOf(nextYear!, nextMonth! - 1)
    setDraft(within(new Date(nextYear!, nextMonth! - 1, Math.min(nextDay!, last))))
  }
  return (
    <WheelSheet
      columns={columns}
      value={[year, month + 1, day]}
      onTurn={turned => turn(turned.map(Number))}
      onOpen={() => setDraft(within(value ?? new Date()))}
      onDone={() => onPick(draft)}
      {...rest}
    />
  )
}

const daysOf = (year: number, month: number) => new Date(year, month + 1, 0).getDate()
