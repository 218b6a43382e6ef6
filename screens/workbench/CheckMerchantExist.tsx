import {merchant} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckMerchantExist({navigation}: ScreenProps<'CheckMerchantExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.merchant}
      check={run(merchant).checkMcUserExist}
      onChecked={(applicant, merchant) =>
        navigation.navigate('EnterPage', {...applicant, merchant})
      }
    />
  )
}
