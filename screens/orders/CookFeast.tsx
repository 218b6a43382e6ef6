import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../routes'

const tiles = [
  {label: '订单管理', picture: 'agfunIco/ddglbt.png', route: 'CookFeastOrder'},
  {label: '宴席开单', picture: 'agfunIco/cxdddbt.png', route: 'CookFeastServeOrder'},
] as const

/** The cook's ways into the banquets that he serves. */
export default function CookFeast({navigation}: ScreenProps<'CookFeast'>) {
  return (
    <Screen title="厨师宴席管理">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
