import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {Dialog} from '@/components/Dialog'
import {TextBox} from '@/components/TextBox'
import {color, font} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {confirm, toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {run} from '@/models/run'
import {startLogout} from '@/models/session'
import {stateOf} from '@/models/store'
import {user} from '@/models/user'

interface CancelAccountProps {
  onClose: () => void
  /** The account is gone and nobody is signed in any more. */
  onCancelled: () => void
}

/** Ends the account once its owner has typed its whole phone number. */
export function CancelAccount({onClose, onCancelled}: CancelAccountProps) {
  const [username, setUsername] = useState('')

  const cancel = useAction(
    async () => {
      const signOut = startLogout()
      accept(await run(user).cancellation())
      signOut()
      onCancelled()
    },
    {refused: false},
  )

  const distroyAccount = async () => {
    if (username !== stateOf('user').custUser.cellphone) return toast.fail('请输入正确的手机号码')
    const isSure = await confirm({title: '警告', message: '是否确认注销账户？', verb: '注销'})
    if (isSure) await cancel()
  }

  return (
    <Dialog
      visible
      title="注销账户"
      onClose={onClose}
      actions={[
        {text: '取消', onPress: onClose},
        {text: '注销', onPress: () => void distroyAccount()},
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
