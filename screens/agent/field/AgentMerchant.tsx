import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../../routes'

const tiles = [
  {label: '门店管理', picture: 'agfunIco/ysjspbt.png', route: 'AgentGoldenMerchant'},
  {label: '门店地图', picture: 'agfunIco/ysjspbt.png', route: 'AgentGoldenMerchantMap'},
  {label: '门店客户', picture: 'agfunIco/mdkhbt.png', route: 'AgentUserMerchant'},
  {label: '新门店注册', picture: 'agfunIco/xkhzcbt.png', route: 'AgentMerchantApplyAdd'},
  {label: '门店升降级', picture: 'agfunIco/ysjspbt.png', route: 'AgentMerchantApplyList'},
] as const

/** The ways to an agent's stores. */
export default function AgentMerchant({navigation}: ScreenProps<'AgentMerchant'>) {
  return (
    <Screen title="门店客户管理">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
