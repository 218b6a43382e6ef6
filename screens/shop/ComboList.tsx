import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import {comboList} from '@/models/comboList'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {ComboRow} from '@/parts/shop/ComboRow'
import type {ScreenProps} from '../routes'

/** The banquet combos that the service place offers. */
export default function ComboList({navigation}: ScreenProps<'ComboList'>) {
  const combos = usePaged(
    ask => run(comboList).getComboPage({...ask, ...servicePlace()}),
    {pageSize: 10},
    {
      refused: false,
      keep: datalist => run(comboList).save({datalist}),
    },
  )
  return (
    <Screen title="宴席套餐">
      <PagedList
        list={combos}
        row={combo => (
          <ComboRow
            combo={combo}
            onPress={() => navigation.navigate('ComboDetail', {id: combo.id})}
          />
        )}
      />
    </Screen>
  )
}
