import type {ScreenProps} from '../../routes'
import {FeeBillDetail} from './FeeBillDetail'
import {kinds} from './kinds'

export default function AgentFinanceFeeDetail(props: ScreenProps<'AgentFinanceFeeDetail'>) {
  return <FeeBillDetail {...props} kind={kinds.fee} />
}
