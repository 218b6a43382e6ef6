import type {ScreenProps} from '../../routes'
import {FeeCategoryList} from './FeeCategoryList'

export default function AgentFinanceCashFeeTypeList(
  props: ScreenProps<'AgentFinanceCashFeeTypeList'>,
) {
  return <FeeCategoryList {...props} title="选择现金费用类别" />
}
