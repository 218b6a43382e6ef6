import {useState} from 'react'
import type {GuardedSmsAsk} from '@/api/auth'
import {useRecord} from '@/components/useRecord'
import {toast} from '@/core/dialogs'
import {accept, Code, replyTo} from '@/core/reply'
import {isPhone} from '@/core/texts'
import {run} from '@/models/run'
import {user} from '@/models/user'

/** The picture that a person must read before the server sends an SMS. */
export function usePictureCaptcha({loading}: {loading?: false} = {}) {
  const [typed, setTyped] = useState('')
  const {data: picture, loadInPlace: reload} = useRecord(
    async () => {
      const loaded = await run(user).loadCaptcha()
      setTyped('')
      return loaded
    },
    {loading},
  )

  /** True when an SMS is on its way. */
  const requestSms = async (
    cellphone: string,
    send: (ask: GuardedSmsAsk) => Promise<void>,
  ): Promise<boolean> => {
    const isTyped = /^[a-zA-Z0-9]{4,8}$/.test(typed)
    if (!isPhone(cellphone)) return toast.fail('手机号格式错误')
    if (!isTyped) return toast.fail('请输入图片验证码')
    const ask = {cellphone, verKey: picture?.key ?? '', verCode: typed}
    const reply = await replyTo(send(ask))
    if (reply.code === Code.captchaGone) {
      void reload()
      return toast.fail('验证码不存在，请重新输入')
    }
    accept(reply)
    return true
  }

  return {image: picture?.image, typed, setTyped, reload, requestSms}
}
