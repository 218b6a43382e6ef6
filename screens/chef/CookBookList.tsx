import {Screen} from '@/components/Screen'
import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CookerRows} from './CookerRows'
import {BookRow} from './workRows'

export default function CookBookList({navigation}: ScreenProps<'CookBookList'>) {
  return (
    <Screen title="潮流新菜列表">
      <CookerRows
        load={payload => dispatch({type: 'cookBook/CookBookList', payload})}
        pageSize={30}
        row={book => <BookRow book={book} navigation={navigation} />}
      />
    </Screen>
  )
}
