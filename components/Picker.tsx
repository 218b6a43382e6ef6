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
  title?: string
  disabled?: boolean
  /** What opens the picker when it is pressed. */
  children: ReactNode
}

/** Picks from one wheel, or from several where each depends on the one before. */
export function Picker({options, value = [], onPick, ...rest}: PickerProps) {
  const [draft, setDraft] = useState(value)
  const columns: PickerOption[][] = []
  const picked: PickerOption[] = []
  for (let level: PickerOption[] | undefined = options; level?.length; ) {
    const wanted = draft[columns.length]
    const option: PickerOption = level.find(each => each.value === wanted) ?? level[0]!
    columns.push(level)
    picked.push(option)
    level = option.children
  }
  return (
    <WheelSheet
      columns={columns}
      value={picked.map(option => option.value)}
      onTurn={setDraft}
      onOpen={() => setDraft(value)}
      onDone={() => picked.length > 0 && onPick(...picked)}
      {...rest}
    />
  )
}
