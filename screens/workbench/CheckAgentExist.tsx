import {agent} from '@/models/partners'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {PartnerCheck} from './PartnerCheck'
import {partnerKinds} from './partnerKinds'

export default function CheckAgentExist({navigation}: ScreenProps<'CheckAgentExist'>) {
  return (
    <PartnerCheck
      kind={partnerKinds.agent}
      check={run(agent).checkAgentUserExist}
      onChecked={(applicant, agent) => navigation.navigate('Agent', {...applicant, agent})}
    />
  )
}
