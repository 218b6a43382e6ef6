import {Labelled} from './Labelled'
import {TextBox, type TextBoxProps} from './TextBox'

export type TextAreaProps = TextBoxProps & {label: string}

/** A few lines of text under their label; the keyboard's last key ends them. */
export const TextArea = ({label, ...input}: TextAreaProps) => (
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
