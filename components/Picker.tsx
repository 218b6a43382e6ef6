import {type ReactNode, useState} from 'react'
import type {Choice} from './choice'
import {WheelSheet} from './WheelSheet'

export interface PickerOption extends Choice {
  /** What the next wheel offers while this option stands in the middle. */
  children?: PickerOption[]
}

interface PickerProps {
  options: PickerOption[]
  /** The picked value of each wheel, from the left; empty: the first row of each. */
  value?: Choice['value'][]
  /** Gets the picked option of each wheel, from the left. */
  onPick: (...picked: PickerOption[]) => void
  title: string
  /** What the button says that picks. */
  verb?: string
  /** The picker has come up: where its options are still to be loaded. */
  onOpen?: () => void
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Picks from one wheel, or from several where each depends on the one before. */
export function Picker({options, value = [], onPick, onOpen, ...rest}: PickerProps) {
  const [wanted, setWanted] = useState(value)
  const columns: PickerOption[][] = []
  const picked: PickerOption[] = []
  for (let level: PickerOption[] | undefined = options; level?.length; ) {
    const current = wanted[columns.length]
    const option: PickerOption = level.find(each => each.value === current) ?? level[0]
    columns.push(level)
    picked.push(option)
    level = option.children
  }
  return (
    <WheelSheet
      columns={columns.map(column => column.map(option => option.label))}
      rows={columns.map((column, index) => column.indexOf(picked[index]))}
      onTurn={(column, row) => {
        const turned = [...picked.slice(0, column), columns[column][row]]
        setWanted(turned.map(option => option.value))
      }}
      onOpen={() => {
        setWanted(value)
        onOpen?.()
      }}
      onDone={() => picked.length > 0 && onPick(...picked)}
      {...rest}
    />
  )
}
