import type {Id} from '@/api/common'
import {Empty} from '@/components/Empty'
import {InfoCard, InfoRow} from '@/components/InfoCard'
import {Retry} from '@/components/Retry'
import {useRecord} from '@/components/useRecord'
import {withOpener} from '@/components/withOpener'
import {agentFeastOrder} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {ReceivedBills} from '@/parts/takeBills/ReceivedBills'
import {useReceiving} from '@/parts/takeBills/useReceiving'
import {viewersOf} from './viewersOf'

interface TakebillOrderDetailProps {
  /** The sub-order. */
  logId: Id
  /** Its goods have been signed for, or may have been. */
  onSigned?: () => void
  navigation: Parameters<typeof viewersOf>[0]
}

/** The take bills of one sub-order, where its distributor receives the goods. Belongs right under `Screen`. */
export function TakebillOrderDetail({logId, onSigned, navigation}: TakebillOrderDetailProps) {
  const {isDistributorOf} = useAgentUser()
  const shown = useRecord(() => run(agentFeastOrder).logDetail({feastOrderLogId: logId}), {
    refused: false,
  })
  const receiving = useReceiving(withOpener(shown, onSigned), onSigned)
  const {data: subOrder, retry} = shown
  if (retry) return <Retry again={retry} />
  if (!subOrder) return null
  if (receiving.bills.length === 0) return <Empty text="暂无数据" />
  return (
    <ReceivedBills
      receiving={receiving}
      isDistributor={isDistributorOf(subOrder)}
      {...viewersOf(navigation)}
    >
      {bill =>
        bill.arrivalTime && (
          <InfoCard title="其他">
            <InfoRow label="提货时间：">{bill.arrivalTime}</InfoRow>
          </InfoCard>
        )
      }
    </ReceivedBills>
  )
}
