import {useState} from 'react'
import {StyleSheet} from 'react-native'
import {MainButton} from '@/components/MainButton'
import {Screen} from '@/components/Screen'
import {TextBox} from '@/components/TextBox'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {run} from '@/models/run'
import {stateOf} from '@/models/store'
import {user} from '@/models/user'
import type {ScreenProps} from '../routes'
import {startCustUserChange} from './startCustUserChange'

export default function ChangeNickName({navigation}: ScreenProps<'ChangeNickName'>) {
  const [nickname, setNickname] = useState(stateOf('user').custUser.nickName ?? '')

  const changeNickName = useAction(async () => {
    const saveCustUser = startCustUserChange()
    await run(user).updateNickName({nickName: nickname})
    saveCustUser({nickName: nickname})
    navigation.goBack()
  })

  return (
    <Screen title="更改昵称">
      <TextBox
        style={styles.field}
        value={nickname}
        onChangeText={setNickname}
        aria-label="昵称"
        placeholder="请输入昵称"
      />
      <MainButton text="确定" onPress={() => void changeNickName()} />
    </Screen>
  )
}

const styles = StyleSheet.create({
  field: {
    height: 50,
    margin: gap.m,
    marginBottom: 0,
    fontSize: font.l,
    backgroundColor: color.card,
  },
})
