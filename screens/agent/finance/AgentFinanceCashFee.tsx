import type {ScreenProps} from '../../routes'
import {FeeBillList} from './FeeBillList'
import {kinds} from './kinds'

export default function AgentFinanceCashFee(props: ScreenProps<'AgentFinanceCashFee'>) {
  return <FeeBillList {...props} kind={kinds.cashFee} />
}
