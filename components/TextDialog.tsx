import {closeAfter} from './closeAfter'
import {Dialog} from './Dialog'
import {TextBox} from './TextBox'

interface TextDialogProps {
  visible: boolean
  title: string
  /** Belongs to the screen: it stays when the page below has to load again. */
  text: string | null | undefined
  onChange: (text: string) => void
  onClose: () => void
  /** Gets the text; the dialog closes when that is done, unless it gives false. */
  onDone?: (text: string) => unknown
  /**
   * What the button says where it does more than take the text, as "拒绝"; it has "取消" beside it
   * then.
   */
  verb?: string
  placeholder?: string
}

/** Asks for a remark of some lines. */
export function TextDialog(props: TextDialogProps) {
  const {visible, title, onChange, onClose, onDone, verb, placeholder} = props
  const text = props.text ?? ''
  const cancel = verb ? [{text: '取消', onPress: onClose}] : []
  return (
    <Dialog
      visible={visible}
      title={title}
      onClose={onClose}
      actions={[
        ...cancel,
        {text: verb ?? '确定', onPress: () => void closeAfter(onDone?.(text), onClose)},
      ]}
    >
      <TextBox
        value={text}
        onChangeText={onChange}
        placeholder={placeholder}
        aria-label={title}
        autoFocus
        lines={5}
      />
    </Dialog>
  )
}
