import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function EnterPage({navigation, route}: ScreenProps<'EnterPage'>) {
  const {merchant, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.merchant}
      applicant={applicant}
      partner={merchant}
      sendSms={payload => dispatch({type: 'merchant/sendRegisterSms', payload})}
      apply={payload => dispatch({type: 'merchant/apply', payload})}
    />
  )
}
