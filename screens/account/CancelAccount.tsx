import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {closeAfter} from '@/components/closeAfter'
import {Dialog} from '@/components/Dialog'
import {TextBox} from '@/components/TextBox'
import {color, font} from '@/components/theme'

interface CancelAccountProps {
  onClose: () => void
  /** Gets the number; true once the account is gone. */
  onDone: (cellphone: string) => Promise<boolean>
}

/** Asks whoever wants to end the account for its whole phone number. */
export function CancelAccount({onClose, onDone}: CancelAccountProps) {
  const [username, setUsername] = useState('')

  return (
    <Dialog
      visible
      title="注销账户"
      onClose={onClose}
      actions={[
        {text: '取消', onPress: onClose},
        {text: '注销', onPress: () => void closeAfter(onDone(username), onClose)},
      ]}
    >
      <View style={styles.row}>
        <Text style={styles.label}>手机完整号码：</Text>
        <TextBox
          style={styles.field}
          value={username}
          onChangeText={setUsername}
          placeholder="请输入完整手机号码"
          aria-label="手机完整号码"
          keyboardType="phone-pad"
        />
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  field: {flex: 1},
  label: {fontSize: font.m, color: color.text},
})
