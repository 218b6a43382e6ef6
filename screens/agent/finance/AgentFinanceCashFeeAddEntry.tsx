import type {ScreenProps} from '../../routes'
import {FeeEntryForm} from './FeeEntryForm'

export default function AgentFinanceCashFeeAddEntry(
  props: ScreenProps<'AgentFinanceCashFeeAddEntry'>,
) {
  return <FeeEntryForm {...props} categories="AgentFinanceFeeTypeList" />
}
