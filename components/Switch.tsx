import {Switch as PhoneSwitch} from 'react-native'
import {color} from './theme'

interface SwitchProps {
  value: boolean
  onChange: (value: boolean) => void
  /** What is switched: the row's text. */
  label: string
}

export function Switch({value, onChange, label}: SwitchProps) {
  return (
    <PhoneSwitch
      value={value}
      onValueChange={onChange}
      aria-label={label}
      trackColor={{true: color.ok, false: '#ddd'}}
      thumbColor="#fff"
      // A browser has a colour of its own for a switch that is on.
      {...{activeThumbColor: '#fff'}}
    />
  )
}
