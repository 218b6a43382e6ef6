import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckFactoryExist({navigation}: ScreenProps<'CheckFactoryExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.factory}
      check={payload => dispatch({type: 'factory/checkFactoryUser', payload})}
      onChecked={(applicant, factory) => navigation.navigate('Supplier', {...applicant, factory})}
    />
  )
}
