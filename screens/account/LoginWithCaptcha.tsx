import {useState} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {CheckBox} from '@/components/CheckBox'
import {CodeButton} from '@/components/CodeButton'
import {MainButton} from '@/components/MainButton'
import {color, font, gap} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {run} from '@/models/run'
import {user} from '@/models/user'
import {handOverMerchant} from '@/parts/people/handOver'
import type {ScreenProps} from '../routes'
import {documents} from './documents'
import {EntryField} from './EntryField'
import {leaveLogin} from './leaveLogin'
import {LoginFrame} from './LoginFrame'
import {PictureField} from './PictureField'
import {usePictureCaptcha} from './usePictureCaptcha'
import {useWechatLogin} from './useWechatLogin'

export default function LoginWithCaptcha(props: ScreenProps<'LoginWithCaptcha'>) {
  const [username, setUsername] = useState('')
  const [captcha, setCaptcha] = useState('')
  const [isPrivacyState, setPrivacyState] = useState(false)
  const picture = usePictureCaptcha()
  const logInWithWechat = useWechatLogin(handOverMerchant)

  const logIn = useAction(
    async () => {
      if (username.length !== 11) return toast.fail('请输入11位手机号码')
      if (!captcha) return toast.fail('请输入短信验证码')
      if (!isPrivacyState) return toast.fail('请先同意筵络通隐私协议。')
      const params = {username, captcha}
      await run(user).loginWithCaptcha({params})
      leaveLogin(props)
    },
    {refused: ({msg}) => toast.info(`登录失败：${msg}`)},
  )

  const onWechat = () => {
    if (isPrivacyState) void logInWithWechat()
    else toast.fail('请先同意筵络通隐私协议')
  }
  const openPrivacy = () =>
    props.navigation.navigate('CommonWebview', {title: '筵络通隐私协议', url: documents.privacy})

  return (
    <LoginFrame title="手机验证码登录" onWechat={onWechat}>
      <EntryField
        placeholder="请输入手机号码"
        keyboardType="number-pad"
        maxLength={11}
        value={username}
        onChangeText={setUsername}
      />
      <PictureField captcha={picture} />
      <EntryField
        placeholder="请输入短信验证码"
        keyboardType="number-pad"
        maxLength={6}
        textContentType="oneTimeCode"
        value={captcha}
        onChangeText={setCaptcha}
      >
        <CodeButton
          text="获取短信验证码"
          disabled={username.length !== 11}
          onPress={() => picture.requestSms(username, run(user).sendLoginSms)}
        />
      </EntryField>
      <View style={styles.privacy}>
        <CheckBox checked={isPrivacyState} onChange={setPrivacyState}>
          我已阅读并同意
        </CheckBox>
        <Text style={styles.link} role="link" onPress={openPrivacy}>
          《筵络通隐私政策》
        </Text>
      </View>
      <MainButton text="登录" onPress={() => void logIn()} />
    </LoginFrame>
  )
}

const styles = StyleSheet.create({
  privacy: {
    margin: gap.m,
    marginTop: gap.l,
    flexDirection: 'row',
    alignItems: 'center',
  },
  link: {fontSize: font.m, color: color.link},
})
