import type {ScreenProps} from '../../routes'
import {StoreDetail} from './StoreDetail'

/** An older way to a store: it leads to no visit, and everybody assigns salesmen there. */
export default function AgentCustVisitCook({navigation, route}: ScreenProps<'AgentCustVisitCook'>) {
  return <StoreDetail navigation={navigation} id={route.params.id} canAssign />
}
