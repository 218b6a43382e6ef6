import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {ProvePhone} from './ProvePhone'

export default function Register({navigation}: ScreenProps<'Register'>) {
  return (
    <ProvePhone
      title="极速注册"
      sendSms={payload => dispatch({type: 'register/sendCode', payload})}
      onProved={proof => navigation.navigate('SetPassword', {...proof, type: 1})}
    />
  )
}
