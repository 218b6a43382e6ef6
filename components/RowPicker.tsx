import {type ReactNode, useState} from 'react'
import {WheelSheet} from './WheelSheet'

interface RowPickerProps {
  columns: string[][]
  /** The rows on which it opens. */
  start: () => number[]
  onPick: (rows: number[]) => void
  title: string
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Picks a row of each wheel, where none depends on another. */
export function RowPicker({start, onPick, ...rest}: RowPickerProps) {
  const [rows, setRows] = useState(start)
  return (
    <WheelSheet
      rows={rows}
      onTurn={(column, row) => setRows(now => now.map((each, i) => (i === column ? row : each)))}
      onOpen={() => setRows(start)}
      onDone={() => onPick(rows)}
      {...rest}
    />
  )
}
