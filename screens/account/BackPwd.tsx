import {register} from '@/models/register'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {ProvePhone} from './ProvePhone'

export default function BackPwd({navigation}: ScreenProps<'BackPwd'>) {
  return (
    <ProvePhone
      title="找回密码"
      sendSms={run(register).sendForgetSms}
      onProved={proof => navigation.navigate('SetPassword', {...proof, type: 3})}
    />
  )
}
