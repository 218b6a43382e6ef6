import type {ReactNode} from 'react'
import {RowPicker} from './RowPicker'

interface TimePickerProps {
  /** "08:30"; without one the picker opens on the present time. */
  value: string
  onPick: (time: string) => void
  title: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

const twoDigits = (count: number) =>
  Array.from({length: count}, (_, i) => String(i).padStart(2, '0'))

const clock = [twoDigits(24), twoDigits(60)]

/** Picks a time of day by the 24-hour clock. */
export function TimePicker({value, onPick, ...rest}: TimePickerProps) {
  const start = () => {
    const now = new Date()
    return value ? value.split(':').map(Number) : [now.getHours(), now.getMinutes()]
  }
  const pick = (rows: number[]) => onPick(rows.map((row, wheel) => clock[wheel][row]).join(':'))
  return <RowPicker columns={clock} start={start} onPick={pick} {...rest} />
}
