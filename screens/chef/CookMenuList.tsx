import {Screen} from '@/components/Screen'
import {cookBook} from '@/models/cookBook'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {CookerRows} from './CookerRows'
import {MenuRow} from './workRows'

export default function CookMenuList({navigation}: ScreenProps<'CookMenuList'>) {
  return (
    <Screen title="时尚菜单">
      <CookerRows
        load={run(cookBook).CookMenuList}
        pageSize={30}
        row={menu => <MenuRow menu={menu} navigation={navigation} />}
      />
    </Screen>
  )
}
