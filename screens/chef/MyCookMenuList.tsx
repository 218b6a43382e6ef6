import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {MyWorks} from './MyWorks'
import {MenuRow} from './workRows'

export default function MyCookMenuList({navigation}: ScreenProps<'MyCookMenuList'>) {
  return (
    <MyWorks
      title="我的时尚菜单"
      load={payload => dispatch({type: 'cookBook/myCookMenu', payload})}
      del={payload => dispatch({type: 'cookBook/delCookMenu', payload})}
      row={menu => <MenuRow menu={menu} navigation={navigation} />}
    />
  )
}
