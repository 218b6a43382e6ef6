import {Screen} from '@/components/Screen'
import {dispatch} from '@/models/store'
import type {ScreenProps} from '../routes'
import {CookerRows} from './CookerRows'
import {MenuRow} from './workRows'

export default function CookMenuList({navigation}: ScreenProps<'CookMenuList'>) {
  return (
    <Screen title="时尚菜单">
      <CookerRows
        load={payload => dispatch({type: 'cookBook/CookMenuList', payload})}
        pageSize={30}
        row={menu => <MenuRow menu={menu} navigation={navigation} />}
      />
    </Screen>
  )
}
