import {useState} from 'react'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'

interface TextDialogProps {
  visible: boolean
  onClose: () => void
  /** Gets the text after the button has closed the dialog. */
  onDone?: (text: string) => void
  /** Hears the text as it is written, where it counts however the dialog is closed. */
  onChange?: (text: string) => void
  /** Set where the button does more than take the text: "拒绝". Another one leads out then. */
  verb?: string
  /** The caller closes it, as when the server has said yes. */
  staysOpen?: boolean
  title: string
  /** The text that it opens with. */
  start?: string | null
  placeholder?: string
}

/** Asks for a remark of some lines. */
export function TextDialog({visible, ...rest}: TextDialogProps) {
  return visible ? <Open {...rest} /> : null
}

function Open(props: Omit<TextDialogProps, 'visible'>) {
  const {onClose, onDone, onChange, verb, staysOpen, title, start, placeholder} = props
  const [text, setText] = useState(start ?? '')
  const write = (next: string) => {
    setText(next)
    onChange?.(next)
  }
  const finish = () => {
    if (!staysOpen) onClose()
    onDone?.(text)
  }
  const cancel = verb ? [{text: '取消', onPress: onClose}] : []
  return (
    <Dialog
      visible
      title={title}
      onClose={onClose}
      actions={[...cancel, {text: verb ?? '确定', onPress: finish}]}
    >
      <TextBox
        value={text}
        onChangeText={write}
        placeholder={placeholder}
        aria-label={title}
        autoFocus
        lines={5}
      />
    </Dialog>
  )
}
