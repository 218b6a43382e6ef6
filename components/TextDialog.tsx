import {useState} from 'react'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'

interface TextDialogProps {
  visible: boolean
  onClose: () => void
  /** Gets the text after "确定" has closed the dialog. */
  onDone: (text: string) => void
  title: string
  /** The text that it opens with. */
  start?: string | null
  placeholder?: string
}

/** Asks for a remark of some lines. */
export function TextDialog({visible, ...rest}: TextDialogProps) {
  return visible ? <Open {...rest} /> : null
}

function Open({onClose, onDone, title, start, placeholder}: Omit<TextDialogProps, 'visible'>) {
  const [text, setText] = useState(start ?? '')
  const finish = () => {
    onClose()
    onDone(text)
  }
  return (
    <Dialog visible title={title} onClose={onClose} actions={[{text: '确定', onPress: finish}]}>
      <TextBox
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        aria-label={title}
        autoFocus
        lines={5}
      />
    </Dialog>
  )
}
