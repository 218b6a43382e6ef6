import {useEffect, useEffectEvent, useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {MainButton} from '@/components/MainButton'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {RNPhoneNumberAuth} from '@/core/device/phoneNumberAuth'
import {wechat} from '@/core/device/wechat'
import {toast} from '@/core/dialogs'
import {run} from '@/models/run'
import {user} from '@/models/user'
import {handOverMerchant} from '@/parts/people/handOver'
import type {ScreenProps} from '../routes'
import {EntryField} from './EntryField'
import {leaveLogin} from './leaveLogin'
import {LoginFrame} from './LoginFrame'
import {useOneKeyLogin} from './useOneKeyLogin'
import {useWechatLogin} from './useWechatLogin'

export default function Login(props: ScreenProps<'Login'>) {
  const {navigate} = props.navigation
  const [username, setUsername] = useState('')
  const [password, setPassword] = useState('')
  const onWechat = useWechatLogin(handOverMerchant)
  const openOneKeyPage = useOneKeyLogin({onLogin: () => leaveLogin(props), onWechat})

  const offerOneKey = useEffectEvent((isWechatInstalled: boolean) => {
    RNPhoneNumberAuth.init('', () => {})
    openOneKeyPage(isWechatInstalled)
  })
  useEffect(() => {
    wechat.isInstalled().then(
      isInstalled => offerOneKey(isInstalled),
      () => {},
    )
  }, [])

  const logIn = useAction(
    async () => {
      const params = {username, password}
      await run(user).loginWithPromise({params})
      leaveLogin(props)
    },
    {refused: ({msg}) => toast.info(`登录失败：${msg}`)},
  )

  const privacy = (
    <Text style={styles.link} role="link" onPress={() => navigate('PravacyPolicy')}>
      《筵络通隐私政策》
    </Text>
  )
  return (
    <LoginFrame
      title="登录"
      onWechat={() => void onWechat()}
      footnote={<Text style={styles.footnote}>登录即代表您已同意{privacy}</Text>}
    >
      <EntryField
        placeholder="请输入用户名"
        keyboardType="number-pad"
        value={username}
        onChangeText={setUsername}
      />
      <EntryField
        placeholder="请输入密码"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
      />
      <View style={styles.links}>
        {privacy}
        <Text style={styles.link} role="link" onPress={() => navigate('BackPwd')}>
          忘记密码
        </Text>
      </View>
      <MainButton text="登录" onPress={() => void logIn()} />
      <Text style={styles.register} role="link" onPress={() => navigate('Register')}>
        免费注册
      </Text>
    </LoginFrame>
  )
}

const styles = StyleSheet.create({
  links: {
    margin: gap.m,
    marginTop: gap.l,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  link: {fontSize: font.s, color: color.link},
  register: {textAlign: 'center', fontSize: font.l, color: color.brand},
  footnote: {marginTop: gap.m, fontSize: font.s, color: color.faint},
})
