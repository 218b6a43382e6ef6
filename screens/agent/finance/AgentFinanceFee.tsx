import type {ScreenProps} from '../../routes'
import {FeeBillList} from './FeeBillList'
import {kinds} from './kinds'

export default function AgentFinanceFee(props: ScreenProps<'AgentFinanceFee'>) {
  return <FeeBillList {...props} kind={kinds.fee} />
}
