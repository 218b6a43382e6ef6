import type {TextInputProps} from 'react-native'
import {Labelled} from './Labelled'
import {TextBox} from './TextBox'

/** A few lines of text under their label; the keyboard's last key ends them. */
export const TextArea = ({label, ...input}: TextInputProps & {label: string}) => (
  <Labelled label={label}>
    <TextBox
      lines={3}
      aria-label={label}
      returnKeyType="done"
      submitBehavior="blurAndSubmit"
      {...input}
    />
  </Labelled>
)
