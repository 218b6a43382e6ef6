import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function Agent({navigation, route}: ScreenProps<'Agent'>) {
  const {agent, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.agent}
      applicant={applicant}
      partner={agent}
      sendSms={payload => dispatch({type: 'agent/sendRegisterSms', payload})}
      apply={payload => dispatch({type: 'agent/apply', payload})}
    />
  )
}
