import {CodeButton} from '@/components/CodeButton'
import {toast} from '@/core/dialogs'
import {Code, replyTo} from '@/core/reply'
import {account} from '@/models/account'
import {run} from '@/models/run'

/** Requests the SMS code that every change to the account's money and bank card needs. */
export function AccountCode() {
  const send = async () => {
    const {code, msg} = await replyTo(run(account).getAccountCaptcha())
    toast.info(code === Code.ok ? '验证码发送成功' : msg)
    return code === Code.ok
  }
  return <CodeButton text="获取验证码" onPress={send} />
}
