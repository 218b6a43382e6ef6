import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../routes'

const tiles = [
  {label: '订单列表', picture: 'agfunIco/ddglbt.png', route: 'factoryAgentOrder'},
  {label: '发货商品统计', picture: 'agfunIco/cxdddbt.png', route: 'factoryAgentOrderStatistics'},
] as const

/** The supplier's ways into what agents have ordered. */
export default function FactoryAgentOrderManage({
  navigation,
}: ScreenProps<'factoryAgentOrderManage'>) {
  return (
    <Screen title="订单管理">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
