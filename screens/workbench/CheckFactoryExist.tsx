import {factory} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckFactoryExist({navigation}: ScreenProps<'CheckFactoryExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.factory}
      check={run(factory).checkFactoryUser}
      onChecked={(applicant, factory) => navigation.navigate('Supplier', {...applicant, factory})}
    />
  )
}
