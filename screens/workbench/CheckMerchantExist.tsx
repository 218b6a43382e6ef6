import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckMerchantExist({navigation}: ScreenProps<'CheckMerchantExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.merchant}
      check={payload => dispatch({type: 'merchant/checkMcUserExist', payload})}
      onChecked={(applicant, merchant) =>
        navigation.navigate('EnterPage', {...applicant, merchant})
      }
    />
  )
}
