import type {ScreenProps} from '../../routes'
import {FeeCategoryList} from './FeeCategoryList'

export default function AgentFinanceFeeTypeList(props: ScreenProps<'AgentFinanceFeeTypeList'>) {
  return <FeeCategoryList {...props} title="选择费用类别" />
}
