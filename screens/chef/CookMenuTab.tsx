import {dispatch} from '@/models/store'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'
import {MenuRow} from './workRows'

export const CookMenuTab = ({cookerId, navigation}: ChefTabProps) => (
  <CookerRows
    load={payload => dispatch({type: 'cookBook/CookMenuList', payload})}
    cookerId={cookerId}
    pageSize={10}
    row={menu => <MenuRow menu={menu} navigation={navigation} />}
  />
)
