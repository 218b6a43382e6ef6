import {useState} from 'react'
import {closeAfter} from './closeAfter'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'

interface TextDialogProps {
  visible: boolean
  onClose: () => void
  /** Gets the text; the dialog closes when that is done, unless it gives false. */
  onDone?: (text: string) => unknown
  /** Hears the text as it is written, where it counts however the dialog is closed. */
  onChange?: (text: string) => void
  /**
   * What the button says where it does more than take the text, as "拒绝"; it has "取消" beside it
   * then.
   */
  verb?: string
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
  const {onClose, onDone, onChange, verb, title, start, placeholder} = props
  const [text, setText] = useState(start ?? '')
  const write = (next: string) => {
    setText(next)
    onChange?.(next)
  }
  const cancel = verb ? [{text: '取消', onPress: onClose}] : []
  return (
    <Dialog
      visible
      title={title}
      onClose={onClose}
      actions={[
        ...cancel,
        {text: verb ?? '确定', onPress: () => void closeAfter(onDone?.(text), onClose)},
      ]}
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
