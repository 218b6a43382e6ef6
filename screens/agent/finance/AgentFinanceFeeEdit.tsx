import type {ScreenProps} from '../../routes'
import {FeeBillEditor} from './FeeBillEditor'
import {kinds} from './kinds'

export default function AgentFinanceFeeEdit(props: ScreenProps<'AgentFinanceFeeEdit'>) {
  return <FeeBillEditor {...props} kind={kinds.fee} />
}
