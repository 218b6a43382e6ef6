import {dispatch} from '@/models/store'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'
import {BookRow} from './workRows'

export const CookBookTab = ({cookerId, navigation}: ChefTabProps) => (
  <CookerRows
    load={payload => dispatch({type: 'cookBook/CookBookList', payload})}
    cookerId={cookerId}
    pageSize={10}
    row={book => <BookRow book={book} navigation={navigation} />}
  />
)
