import {useState} from 'react'
import {StyleSheet, TextInput} from 'react-native'
import {Dialog} from './Dialog'
import {color, font, gap, radius} from './theme'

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
      <TextInput
        style={styles.field}
        value={text}
        onChangeText={setText}
        placeholder={placeholder}
        placeholderTextColor={color.hint}
        aria-label={title}
        autoFocus
        multiline
        numberOfLines={5}
      />
    </Dialog>
  )
}

const styles = StyleSheet.create({
  field: {
    height: 116,
    padding: gap.m,
    borderRadius: radius.s,
    backgroundColor: color.page,
    fontSize: font.m,
    lineHeight: 20,
    color: color.text,
    textAlignVertical: 'top',
  },
})
