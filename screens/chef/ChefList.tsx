import type {PointAsk} from '@/api/common'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import type {PageAsk} from '@/core/reply'
import {chef} from '@/models/chef'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import {CookRow} from '@/parts/people/CookRow'
import type {ScreenProps} from '../routes'

/** The chefs around the service place. */
export default function ChefList({navigation}: ScreenProps<'ChefList'>) {
  const {latitude, longitude} = useModel('addr')
  const chefs = usePaged(
    (ask: PageAsk & PointAsk) => run(chef).getChefList(ask),
    {latitude, longitude, pageSize: 20},
    {refused: false},
  )
  return (
    <Screen title="附近厨师">
      <PagedList
        list={chefs}
        row={chef => (
          <CookRow
            cook={chef}
            onPress={() => navigation.navigate('UserInfo', {userId: chef.userId})}
          />
        )}
      />
    </Screen>
  )
}
