import {useState} from 'react'
import {OutlineButton} from '@/components/OutlineButton'
import {Page} from '@/components/Page'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {TakeStatus, workable} from '@/core/codes'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HostCard} from '@/parts/orders/HostCard'
import {StaffCard} from '@/parts/orders/StaffCard'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {viewPicture} from '@/parts/photos/viewPicture'
import {ReceivedBills} from '@/parts/takeBills/ReceivedBills'
import {useReceiving} from '@/parts/takeBills/useReceiving'
import type {ScreenProps} from '../routes'
import {SubOrderWork} from './SubOrderWork'
import {useProcurementPreview} from './useProcurementPreview'
import {useSubOrderWork} from './useSubOrderWork'

/** One sub-order of an agent's feast order: what it is about, and from whom its goods come. */
export default function AgentFeastOrderLogDetail({
  navigation,
  route,
}: ScreenProps<'AgentFeastOrderLogDetail'>) {
  const {id, type, callback} = route.params
  const [showsBills, setShowsBills] = useState(type === 'takeBill')
  const {isDistributorOf} = useAgentUser()
  const loaded = useRecord(() => run(agentFeastOrder).logDetail({feastOrderLogId: id}), {
    refused: false,
  })
  const shown = withOpener(loaded, callback)
  const receiving = useReceiving(shown, callback)
  // A changed sub-order may have other take bills.
  const startOver = () => {
    receiving.choose(undefined)
    return shown.loadAnew()
  }
  const procure = useProcurementPreview(shown, navigation)
  const work = useSubOrderWork({
    subOrder: shown,
    navigation,
    onAudited: startOver,
    onConfirmed() {
      setShowsBills(true)
      void startOver()
    },
  })
  const {data: subOrder, retry} = shown
  if (!subOrder) return <Screen title="子订单详情" retry={retry} />

  const hasBills = receiving.bills.length > 0
  return (
    <Screen
      title="子订单详情"
      rightIcon={hasBills ? (showsBills ? 'ios-list' : 'ios-git-network') : undefined}
      rightPress={() => setShowsBills(!showsBills)}
    >
      {showsBills && hasBills ? (
        <ReceivedBills
          receiving={receiving}
          isDistributor={isDistributorOf(subOrder)}
          actions={({id: billId, takeStatus, repositoryId}) =>
            workable.has(subOrder.orderStatus) &&
            takeStatus === TakeStatus.toBuy && (
              <OutlineButton
                text={repositoryId ? '去调拨' : '去采购'}
                tint={color.brand}
                onPress={() => void procure(billId)}
              />
            )
          }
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
            work={work}
            onReduced={() => void startOver()}
          />
        </Page>
      )}
    </Screen>
  )
}
