import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckAgentExist({navigation}: ScreenProps<'CheckAgentExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.agent}
      check={payload => dispatch({type: 'agent/checkAgentUserExist', payload})}
      onChecked={(applicant, agent) => navigation.navigate('Agent', {...applicant, agent})}
    />
  )
}
