import type {Id} from '@/api/common'
import type {ScreenProps} from '../routes'

/** What each list on a chef's page is told. */
export interface ChefTabProps extends Pick<ScreenProps<'UserInfo'>, 'navigation'> {
  cookerId: Id
}
