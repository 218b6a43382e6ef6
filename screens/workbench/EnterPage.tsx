import {merchant} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerForm} from './PartnerForm'
import {partnerKinds} from './partnerKinds'

export default function EnterPage({navigation, route}: ScreenProps<'EnterPage'>) {
  const {merchant: partner, ...applicant} = route.params
  return (
    <PartnerForm
      navigation={navigation}
      kind={partnerKinds.merchant}
      applicant={applicant}
      partner={partner}
      sendSms={run(merchant).sendRegisterSms}
      apply={run(merchant).apply}
    />
  )
}
