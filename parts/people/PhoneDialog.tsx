import {useState} from 'react'
import {StyleSheet, Text} from 'react-native'
import {Dialog} from '@/components/Dialog'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {useLookUp} from '@/components/useLookUp'
import {toast} from '@/core/dialogs'
import {isPhone} from '@/core/texts'

/** The host or the chef. */
export type Person = '主家' | '厨师'

interface PhoneDialogProps<Found> {
  /** Whose number is asked for; without anybody it is closed. */
  person: Person | undefined
  onClose: () => void
  /** Gets a number that somebody can have. Whoever closes the dialog meanwhile has given it up. */
  find: (cellphone: string, person: Person) => Promise<Found>
  /** The dialog closes, too. */
  onFound: (found: Found) => void
}

/** Asks for the number of somebody who has to do with an order. Belongs right under `Screen`. */
export const PhoneDialog = <Found,>({person, ...rest}: PhoneDialogProps<Found>) =>
  person ? <Open person={person} {...rest} /> : null

function Open<Found>(props: PhoneDialogProps<Found> & {person: Person}) {
  const {person, onClose, find, onFound} = props
  const [cellphone, setCellphone] = useState('')
  const lookUp = useLookUp(find, found => {
    onFound(found)
    onClose()
  })
  const take = () => {
    if (!isPhone(cellphone)) return toast.fail('请输入正确的手机号码')
    lookUp(cellphone, person)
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
