import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../../routes'

const picture = 'agfunIco/ysjspbt.png'

const tiles = [
  {label: '厨师列表', picture, route: 'AgentCookManage'},
  {label: '厨师地图', picture, route: 'AgentCookManageMap'},
  {label: '厨师注册', picture, route: 'feastReserveOrderAddCookApply'},
] as const

/** The ways to the cooks of the neighbourhood. */
export default function AgentCookManageIndex({navigation}: ScreenProps<'AgentCookManageIndex'>) {
  return (
    <Screen title="厨师管理">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
