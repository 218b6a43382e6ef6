import {Field} from '@/components/Field'
import {TimePicker} from '@/components/TimePicker'

interface TimeFieldProps {
  name: string
  /** "08:30", or empty. */
  value: string
  onPick: (time: string) => void
}

/** A row of a form with a time of day. */
export const TimeField = ({name, value, onPick}: TimeFieldProps) => (
  <TimePicker title={name} value={value} onPick={onPick}>
    <Field label={`${name}：`} hint="请选择" isOpener>
      {value}
    </Field>
  </TimePicker>
)
