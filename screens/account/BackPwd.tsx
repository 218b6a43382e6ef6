import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {ProvePhone} from './ProvePhone'

export default function BackPwd({navigation}: ScreenProps<'BackPwd'>) {
  return (
    <ProvePhone
      title="找回密码"
      sendSms={payload => dispatch({type: 'register/sendForgetSms', payload})}
      onProved={proof => navigation.navigate('SetPassword', {...proof, type: 3})}
    />
  )
}
