import {Screen} from '@/components/Screen'
import {Tiles} from '@/components/Tiles'
import type {ScreenProps} from '../../routes'

const picture = 'agfunIco/sglrddbt.png'
const tiles = [
  {label: '费用单', picture, route: 'AgentFinanceFee'},
  {label: '现金费用单', picture, route: 'AgentFinanceCashFee'},
] as const

/** The agent's books. */
export default function AgentFinance({navigation}: ScreenProps<'AgentFinance'>) {
  return (
    <Screen title="财务管理">
      <Tiles tiles={tiles} onPress={({route}) => navigation.navigate(route)} />
    </Screen>
  )
}
