import {dispatch, useModel} from '@/models/store'
import type {ScreenProps} from '../routes'
import {MyWorks} from './MyWorks'
import {BookRow} from './workRows'

export default function MyCookBookList({navigation}: ScreenProps<'MyCookBookList'>) {
  const cookerId = useModel('user', user => user.custUser.id)
  return (
    <MyWorks
      title="我的潮流新菜"
      load={ask => dispatch({type: 'cookBook/CookBookList', payload: {...ask, cookerId}})}
      del={payload => dispatch({type: 'cookBook/delCookBook', payload})}
      row={book => <BookRow book={book} navigation={navigation} />}
    />
  )
}
