import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {usePaged} from '@/components/usePaged'
import {servicePlace} from '@/models/servicePlace'
import {dispatch} from '@/models/store'
import {ComboRow} from '@/parts/shop/ComboRow'
import type {ScreenProps} from '../routes'

/** The banquet combos that the service place offers. */
export default function ComboList({navigation}: ScreenProps<'ComboList'>) {
  const combos = usePaged(
    ask => dispatch({type: 'comboList/getComboPage', payload: {...ask, ...servicePlace()}}),
    {pageSize: 10},
    {
      refused: false,
      keep: datalist => dispatch({type: 'comboList/save', payload: {datalist}}),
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
