import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function Supplier({navigation, route}: ScreenProps<'Supplier'>) {
  const {factory, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.factory}
      applicant={applicant}
      partner={factory}
      sendSms={payload => dispatch({type: 'factory/sendRegisterSms', payload})}
      apply={payload => dispatch({type: 'factory/apply', payload})}
    />
  )
}
