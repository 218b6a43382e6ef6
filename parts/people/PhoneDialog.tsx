import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {toast} from '@/core/dialogs'
import {isPhone} from '@/core/texts'

/** The host or the chef. */
export type Person = '主家' | '厨师'

interface PhoneDialogProps {
  /** Whose number is asked for; without anybody it is closed. */
  person: Person | undefined
  onClose: () => void
  /** Gets a number that somebody can have; the dialog closes when that is done. */
  onDone: (cellphone: string, person: Person) => unknown
}

/** Asks for the number of somebody who has to do with an order. Belongs right under `Screen`. */
export const PhoneDialog = ({person, ...rest}: PhoneDialogProps) =>
  person ? <Open person={person} {...rest} /> : null

function Open({person, onClose, onDone}: PhoneDialogProps & {person: Person}) {
  const [cellphone, setCellphone] = useState('')
  const take = () => {
    if (!isPhone(cellphone)) return toast.fail('请输入正确的手机号码')
    void closeAfter(onDone(cellphone, person), onClose)
  }
  return (
    <Dialog
      visible
      title={`输入${person}电话`}
      onClose={onClose}
      actions={[{text: '确定', onPress: take}]}
    >
      <Text style={styles.label}>电话号码：</Text>
      <TextBox
        value={cellphone}
        onChangeText={setCellphone}
        onSubmitEditing={take}
        placeholder={`请输入${person}电话`}
        keyboardType="number-pad"
        maxLength={11}
        autoFocus
      />
      <Text style={styles.note}>如果用户不存在，则根据手机号码创建用户</Text>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  label: {fontSize: font.m, lineHeight: 24, color: color.text},
  note: {marginTop: gap.s, fontSize: font.s, lineHeight: 18, color: color.warn},
})
