import type {ScreenProps} from '../../routes'
import {FeeEntryForm} from './FeeEntryForm'

/** The two lists of categories hold the same; each form has always opened the other kind's. */
export default function AgentFinanceFeeAddEntry(props: ScreenProps<'AgentFinanceFeeAddEntry'>) {
  return <FeeEntryForm {...props} categories="AgentFinanceCashFeeTypeList" />
}
