import {CodeButton} from '@/components/CodeButton'
import {useAction} from '@/components/useAction'
import {toast} from '@/core/dialogs'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'

/** Requests the SMS code that every change to the account's money and bank card needs. */
export function AccountCode() {
  const send = useAction(
    async (onSent: () => void) => {
      accept(await dispatch({type: 'account/getAccountCaptcha'}))
      toast.info('验证码发送成功')
      onSent()
    },
    {loading: false, refused: ({msg}) => toast.info(msg)},
  )
  const press = async () => {
    let isSent = false
    await send(() => void (isSent = true))
    return isSent
  }
  return <CodeButton text="获取验证码" onPress={press} />
}
