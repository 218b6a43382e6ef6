import {useState} from 'react'
import {feastOrders} from '@/api/feastOrders'
import {BarButton} from '@/components/BarButton'
import {InfoRow} from '@/components/InfoCard'
import {MainButton} from '@/components/MainButton'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {extendable, OrderStatus, paidDepositOf, returnable, settleable} from '@/core/codes'
import {toast} from '@/core/dialogs'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {SubOrderRows} from '@/parts/orders/SubOrderRows'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {viewPicture} from '@/parts/photos/viewPicture'
import type {ScreenProps} from '../routes'
import {AssignButton} from './AssignButton'
import {CountedGoods} from './CountedGoods'
import {NotesCard} from './NotesCard'
import {SettleDialog} from './SettleDialog'

/** One of the agent's feast orders, where he staffs and settles it. */
export default function AgentFeastOrderDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderDetail'>) {
  const {id, callback} = route.params
  const {canManageOrders, isDistributorOf} = useAgentUser()
  const [amount, setAmount] = useState('')
  const [isSettling, setSettling] = useState(false)
  const shown = useRecord(() => run(agentFeastOrder).detail({feastOrderId: id}), {
    refused: false,
    keep: callback,
  })
  const settle = useAction(
    async () => {
      await feastOrders.agent.settle({feastOrderId: id, realAmount: amount})
      shown.change(order => ({
        ...order,
        orderStatus: OrderStatus.done,
        // A deposit that was never paid has been collected with the rest.
        depositAmount: paidDepositOf(order),
      }))
      toast.success('结算成功')
    },
    {on: shown},
  )

  const {data: order, loadInPlace, loadAnew, retry} = shown
  if (!order) return <Screen title="宴席订单详情" retry={retry} />

  const {orderStatus} = order
  const canReturn = returnable.has(orderStatus)
  const canSettle = settleable.has(orderStatus) && isDistributorOf(order)
  const afterwards = {id, callback: () => void loadAnew()}
  const showPicture = viewPicture(navigation)
  return (
    <Screen
      title="宴席订单详情"
      rightView={
        extendable.has(orderStatus) && (
          <BarButton
            icon="ios-add"
            text="加单"
            onPress={() => navigation.navigate('AgentFeastOrderAddProductList', afterwards)}
          />
        )
      }
    >
      <Page onRefresh={loadInPlace}>
        <HostCard order={order}>
          <InfoRow label="到货时间：">{order.arrivalTime}</InfoRow>
          <InfoRow label="冰箱数：">{order.fridgeCount}</InfoRow>
          <InfoRow label="帐篷数：">{order.tentCount}</InfoRow>
        </HostCard>
        <StaffCard
          order={order}
          vacant={canManageOrders ? job => <AssignButton job={job} order={shown} /> : undefined}
        />
        <SubOrderRows
          subOrders={order.feastOrderLogs}
          onPress={subOrder =>
            navigation.navigate('AgentFeastOrderLogDetail', {
              id: subOrder.id,
              type: 'logDetail',
              callback: () => void loadInPlace(),
            })
          }
        />
        <NotesCard order={order} onPicture={showPicture} />
        <CountedGoods
          order={order}
          deposit={paidDepositOf(order)}
          side={
            canReturn && (
              <OutlineButton
                text="退货"
                tint={color.brand}
                onPress={() => navigation.navigate('AgentFeastOrderRefund', afterwards)}
              />
            )
          }
          onPicture={showPicture}
        />
        {canSettle && <MainButton text="结算" onPress={() => setSettling(true)} />}
      </Page>
      {isSettling && canSettle && (
        <SettleDialog
          amount={amount}
          onChange={setAmount}
          onClose={() => setSettling(false)}
          onDone={settle}
        />
      )}
    </Screen>
  )
}
