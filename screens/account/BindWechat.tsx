import {useState} from 'react'
import {CodeButton} from '@/components/CodeButton'
import {MainButton} from '@/components/MainButton'
import {useAction} from '@/components/useAction'
import {accept, Code, replyTo} from '@/core/reply'
import {register} from '@/models/register'
import {run} from '@/models/run'
import {startLogin} from '@/models/session'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {EntryField} from './EntryField'
import {EntryPage} from './EntryPage'
import {PictureField} from './PictureField'
import {usePictureCaptcha} from './usePictureCaptcha'

/** Binds the WeChat identity of a login to the account of a phone number. */
export default function BindWechat({navigation}: ScreenProps<'BindWechat'>) {
  const wechatInfoId = useModel('user', user => user.wechatInfoId)
  const [phone, setPhone] = useState('')
  const [code, setCode] = useState('')
  const picture = usePictureCaptcha({loading: false})

  const sendSms = () =>
    picture.requestSms(phone, async payload => {
      const reply = await replyTo(run(register).sendSmsForWechat(payload))
      if (reply.code !== Code.sentToNewPhone) accept(reply)
    })

  const bind = useAction(async () => {
    const signIn = startLogin()
    const payload = {captcha: code, cellphone: phone, wechatInfoId}
    signIn(await run(register).bindWechat(payload))
    navigation.navigate('MyTab')
  })

  return (
    <EntryPage title="微信绑定" advice="为确保是您本人操作，请完成以下验证：">
      <EntryField
        placeholder="请输入手机号"
        keyboardType="phone-pad"
        value={phone}
        onChangeText={setPhone}
      />
      <PictureField captcha={picture} />
      <EntryField
        placeholder="请输入验证码"
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        value={code}
        onChangeText={setCode}
      >
        <CodeButton text="获取验证码" disabled={phone.length !== 11} onPress={sendSms} />
      </EntryField>
      <MainButton text="确定" onPress={() => void bind()} />
    </EntryPage>
  )
}
