import {factory} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function Supplier({navigation, route}: ScreenProps<'Supplier'>) {
  const {factory: partner, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.factory}
      applicant={applicant}
      partner={partner}
      sendSms={run(factory).sendRegisterSms}
      apply={run(factory).apply}
    />
  )
}
