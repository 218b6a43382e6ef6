import {register} from '@/models/register'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {ProvePhone} from './ProvePhone'

export default function Register({navigation}: ScreenProps<'Register'>) {
  return (
    <ProvePhone
      title="极速注册"
      sendSms={run(register).sendCode}
      onProved={proof => navigation.navigate('SetPassword', {...proof, type: 1})}
    />
  )
}
