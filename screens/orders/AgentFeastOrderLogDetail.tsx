import {useState} from 'react'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {viewPicture} from '@/parts/photos/viewPicture'
import {ReceivedBills} from '@/parts/takeBills/ReceivedBills'
import {useReceiving} from '@/parts/takeBills/useReceiving'
import type {ScreenProps} from '../routes'
import {ProcureButton} from './ProcureButton'
import {SubOrderWork} from './SubOrderWork'

/** One sub-order of an agent's feast order: what it is about, and from whom its goods come. */
export default function AgentFeastOrderLogDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderLogDetail'>) {
  const {id, type} = route.params
  const [showsBills, showBills] = useState(type === 'takeBill')
  const {isDistributorOf} = useAgentUser()
  const shown = useRecord(
    async () => accept(await run(agentFeastOrder).logDetail({feastOrderLogId: id})),
    {refused: false},
  )
  const receiving = useReceiving(shown)
  const {data: subOrder, reload, retry} = shown
  if (!subOrder) return <Screen title="子订单详情" retry={retry} />

  // What has changed may have other bills.
  const startOver = () => {
    receiving.choose(undefined)
    void reload()
  }
  const hasBills = receiving.bills.length > 0
  return (
    <Screen
      title="子订单详情"
      rightIcon={hasBills ? (showsBills ? 'ios-list' : 'ios-git-network') : undefined}
      rightPress={() => showBills(!showsBills)}
    >
      {showsBills && hasBills ? (
        <ReceivedBills
          receiving={receiving}
          isDistributor={isDistributorOf(subOrder)}
          actions={bill => (
            <ProcureButton
              bill={bill}
              subOrder={shown}
              navigation={navigation}
              callback={() => void reload()}
            />
          )}
          onPicture={viewPicture(navigation)}
          onPlace={place => navigation.navigate('MapPointViewer', place)}
        />
      ) : (
        <Page>
          <HostCard order={subOrder} />
          <StaffCard order={subOrder} />
          <SubOrderWork
            navigation={navigation}
            subOrder={subOrder}
            on={shown}
            onChanged={startOver}
            onConfirmed={() => {
              showBills(true)
              startOver()
            }}
          />
        </Page>
      )}
    </Screen>
  )
}
