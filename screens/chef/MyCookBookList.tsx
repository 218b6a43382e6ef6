import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import {useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {MyWorks} from './MyWorks'
import {BookRow} from './workRows'

export default function MyCookBookList({navigation}: ScreenProps<'MyCookBookList'>) {
  const cookerId = useModel('user', user => user.custUser.id)
  return (
    <MyWorks
      title="我的潮流新菜"
      load={ask => run(cookBook).CookBookList({...ask, cookerId})}
      del={run(cookBook).delCookBook}
      nameOf={book => book.bookName}
      row={book => <BookRow book={book} navigation={navigation} />}
    />
  )
}
