import type {ScreenProps} from '../../routes'
import {FeeBillEditor} from './FeeBillEditor'
import {kinds} from './kinds'

export default function AgentFinanceCashFeeEdit(props: ScreenProps<'AgentFinanceCashFeeEdit'>) {
  return <FeeBillEditor {...props} kind={kinds.cashFee} />
}
