import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../routes'

const tiles = [
  {label: '订单管理', picture: 'agfunIco/ddglbt.png', route: 'AgentFeastOrder'},
  {label: '提货单管理', picture: 'agfunIco/adjsbt.png', route: 'AgentFeastTakeBill'},
  {label: '发货单管理', picture: 'agfunIco/yskxbtpng.png', route: 'AgentFeastShipment'},
  {label: '订单采购', picture: 'agfunIco/ddglbt.png', route: 'AgentOrder'},
  {label: '供应商结算', picture: 'agfunIco/yskxbtpng.png', route: 'AgentFactoryBalanceTotal'},
  {label: '宴席开单', picture: 'agfunIco/cxdddbt.png', route: 'feastReserveOrder'},
  {label: '订单分润记录', picture: 'agfunIco/dbshbt.png', route: 'agentShareProfit'},
  {label: '分润模板', picture: 'agfunIco/jxcglbt.png', route: 'agentShareProfitTemplate'},
  {label: '提货商品统计', picture: 'agfunIco/dbshbt.png', route: 'AgentFeastTakeBillStatistics'},
] as const

/** The agent's ways into everything about feast orders. */
export default function AgentFeast({navigation}: ScreenProps<'AgentFeast'>) {
  return (
    <Screen title="宴席订单">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
