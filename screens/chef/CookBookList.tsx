import {Screen} from '@/components/Screen'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {CookerRows} from './CookerRows'
import {BookRow} from './workRows'

export default function CookBookList({navigation}: ScreenProps<'CookBookList'>) {
  return (
    <Screen title="潮流新菜列表">
      <CookerRows
        load={run(cookBook).CookBookList}
        pageSize={30}
        row={book => <BookRow book={book} navigation={navigation} />}
      />
    </Screen>
  )
}
