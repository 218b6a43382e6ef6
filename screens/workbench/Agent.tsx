import {agent} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function Agent({navigation, route}: ScreenProps<'Agent'>) {
  const {agent: partner, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.agent}
      applicant={applicant}
      partner={partner}
      sendSms={run(agent).sendRegisterSms}
      apply={run(agent).apply}
    />
  )
}
