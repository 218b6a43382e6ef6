import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'
import {BookRow} from './workRows'

export const CookBookTab = ({cookerId, navigation}: ChefTabProps) => (
  <CookerRows
    load={run(cookBook).CookBookList}
    cookerId={cookerId}
    pageSize={10}
    row={book => <BookRow book={book} navigation={navigation} />}
  />
)
