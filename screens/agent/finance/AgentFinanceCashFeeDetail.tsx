import type {ScreenProps} from '../../routes'
import {FeeBillDetail} from './FeeBillDetail'
import {kinds} from './kinds'

export default function AgentFinanceCashFeeDetail(props: ScreenProps<'AgentFinanceCashFeeDetail'>) {
  return <FeeBillDetail {...props} kind={kinds.cashFee} />
}
