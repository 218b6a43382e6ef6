import {useState} from 'react'
import type {FeastOrderLog} from '@/api/feastOrders'
import {Empty} from '@/components/Empty'
import {Screen} from '@/components/Screen'
import {Tabs} from '@/components/Tabs'
import {useRecord} from '@/components/useRecord'
import {deliveryTypes, LogType} from '@/core/codes'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import type {ScreenProps} from '../routes'
import {TakebillOrderDetail} from './TakebillOrderDetail'

/** The take bills of one feast order, by sub-order. */
export default function AgentFeastTakeBillDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastTakeBillDetail'>) {
  const {orderId, logId, callback} = route.params
  const [chosen, setChosen] = useState(logId)
  const {data: order, retry} = useRecord(() => run(agentFeastOrder).detail({feastOrderId: orderId}))
  const tabs = tabsOf(order?.feastOrderLogs ?? [])
  const shown = tabs.find(({value}) => String(value) === String(chosen)) ?? tabs[0]
  return (
    <Screen title="订单提货单" retry={retry}>
      {order && !shown && <Empty text="暂无数据" />}
      {shown && (
        <>
          <Tabs options={tabs} value={shown.value} onPress={setChosen} />
          <TakebillOrderDetail
            key={shown.value}
            logId={shown.value}
            onSigned={callback}
            navigation={navigation}
          />
        </>
      )}
    </Screen>
  )
}

/** Only goods that are bought have take bills. */
function tabsOf(subOrders: FeastOrderLog[]) {
  const billed = subOrders.filter(
    ({takeStatus, operateType}) => takeStatus && deliveryTypes.has(operateType),
  )
  const added = billed.filter(({operateType}) => operateType === LogType.added)
  return billed.map(subOrder => ({
    label: added.includes(subOrder) ? `加单${added.indexOf(subOrder) + 1}` : '初始订单',
    value: subOrder.id,
  }))
}
