import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {MyWorks} from './MyWorks'
import {MenuRow} from './workRows'

export default function MyCookMenuList({navigation}: ScreenProps<'MyCookMenuList'>) {
  return (
    <MyWorks
      title="我的时尚菜单"
      load={run(cookBook).myCookMenu}
      del={run(cookBook).delCookMenu}
      nameOf={menu => menu.menuName}
      row={menu => <MenuRow menu={menu} navigation={navigation} />}
    />
  )
}
