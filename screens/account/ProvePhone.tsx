import {useState} from 'react'
import {CodeButton} from '@/components/CodeButton'
import {MainButton} from '@/components/MainButton'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {isPhone} from '@/core/texts'
import {register} from '@/models/register'
import {run} from '@/models/run'
import {EntryField} from './EntryField'
import {EntryPage} from './EntryPage'

interface ProvePhoneProps {
  title: string
  sendSms: (payload: {cellphone: string}) => Promise<void>
  /** Gets the number and the code that proves it. */
  onProved: (proof: {cellphone: string; code: string}) => void
}

/** Asks for a phone number and an SMS code that was sent to it. */
export function ProvePhone({title, sendSms, onProved}: ProvePhoneProps) {
  const [phone, setPhone] = useState('')
  const [code, setCode] = useState('')

  const requestSms = async () => {
    if (!isPhone(phone)) return toast.fail('手机号格式错误')
    await sendSms({cellphone: phone})
    return true
  }

  const check = useAction(async () => {
    if (!phone || !code) return toast.fail('手机号或者验证码不能为空', 1)
    const payload = {captcha: code, cellphone: phone}
    await run(register).checkCode(payload)
    onProved({cellphone: phone, code})
  })

  return (
    <EntryPage title={title} advice="为确保是您本人操作，请完成以下验证：">
      <EntryField
        placeholder="请输入手机号"
        keyboardType="phone-pad"
        value={phone}
        onChangeText={setPhone}
      />
      <EntryField
        placeholder="请输入验证码"
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        value={code}
        onChangeText={setCode}
      >
        <CodeButton text="获取验证码" disabled={phone.length !== 11} onPress={requestSms} />
      </EntryField>
      <MainButton text="下一步" onPress={() => void check()} />
    </EntryPage>
  )
}
