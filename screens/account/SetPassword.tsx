import {useState} from 'react'
import {MainButton} from '@/components/MainButton'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {Refusal} from '@/core/reply'
import {register} from '@/models/register'
import {run} from '@/models/run'
import {startLogin} from '@/models/session'
import {stateOf} from '@/models/store'
import {user} from '@/models/user'
import type {ScreenProps} from '../routes'
import {EntryField} from './EntryField'
import {EntryPage} from './EntryPage'

/** What the password is for. */
const Purpose = {register: 1, bindWechat: 2, reset: 3} as const

export default function SetPassword({navigation, route}: ScreenProps<'SetPassword'>) {
  const {cellphone, code: captcha, type} = route.params
  const [pwd, setPwd] = useState('')
  const [conpwd, setConpwd] = useState('')
  const payload = {captcha, cellphone, password: pwd}

  /** An answer has been lost: the account may be there, and then its password opens it. */
  const [isInDoubt, setInDoubt] = useState(false)
  const logIn = async (error: unknown) => {
    if (!(error instanceof Refusal)) setInDoubt(true)
    else if (!isInDoubt) throw error
    const ask = {username: cellphone, password: pwd}
    const login = await run(user)
      .loginWithCallback(ask)
      .catch(() => undefined)
    if (!login) throw error
    return login
  }
  const signUp = async () => {
    const signIn = startLogin()
    const login = await run(register).registerFun(payload).catch(logIn)
    toast.success('注册成功')
    signIn(login)
    navigation.navigate('HomeTab')
  }
  const bindWechat = async () => {
    const signIn = startLogin()
    const {wechatInfoId} = stateOf('user')
    const binding = {...payload, wechatInfoId}
    signIn(await run(register).bindWechat(binding))
    navigation.navigate('HomeTab')
  }
  const reset = async () => {
    await run(register).resetPwd(payload)
    toast.success('密码设置成功')
    // Whoever logs in next must not come back to this form.
    navigation.popToTop()
    navigation.navigate('LoginWithCaptcha')
  }

  const work = {
    [Purpose.register]: signUp,
    [Purpose.bindWechat]: bindWechat,
    [Purpose.reset]: reset,
  }
  const finish = useAction(async () => {
    if (pwd !== conpwd) return toast.fail('两次输入的密码不一致', 1)
    await work[type]()
  })

  return (
    <EntryPage title="设置密码" advice="请输入两次新的密码，确保密码无误！">
      <EntryField placeholder="密码" secureTextEntry value={pwd} onChangeText={setPwd} />
      <EntryField placeholder="确认密码" secureTextEntry value={conpwd} onChangeText={setConpwd} />
      {type in work && <MainButton text="完成" onPress={() => void finish()} />}
    </EntryPage>
  )
}
