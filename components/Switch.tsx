import {Switch as PhoneSwitch} from 'react-native'
import {color} from './theme'

interface SwitchProps {
  value: boolean
  onChange: (value: boolean) => void
  /** What is switched: the row's text. */
  label: string
  disabled?: boolean
}

export function Switch({value, onChange, label, disabled}: SwitchProps) {
  return (
    <PhoneSwitch
      value={value}
      onValueChange={onChange}
      disabled={disabled}
      aria-label={label}
      trackColor={{true: color.ok, false: '#ddd'}}
      thumbColor="#fff"
      // A browser has a colour of its own for a switch that is on.
      {...{activeThumbColor: '#fff'}}
    />
  )
}
