import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ChefTabProps} from './chefTab'
import {CookerRows} from './CookerRows'
import {MenuRow} from './workRows'

export const CookMenuTab = ({cookerId, navigation}: ChefTabProps) => (
  <CookerRows
    load={run(cookBook).CookMenuList}
    cookerId={cookerId}
    pageSize={10}
    row={menu => <MenuRow menu={menu} navigation={navigation} />}
  />
)
