import type {Id} from '@/api/common'
import {FactRow} from '@/components/Facts'
import {PagedList} from '@/components/PagedList'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {usePaged} from '@/components/usePaged'
import {money} from '@/core/money'
import {StatusBadge} from '../status/StatusBadge'
import type {SideName} from '../suppliers/partnerSides'
import {returnSides} from './returnSides'

interface ReturnListProps {
  side: SideName
  /** `reload` loads the list again. */
  onOpen: (refundId: Id, reload: () => void) => void
}

/** What agents send back of their purchases. */
export function ReturnList({side, onOpen}: ReturnListProps) {
  const {api, factsOf} = returnSides[side]
  const returns = usePaged(api.getReturnPage, {}, {refused: false})
  return (
    <Screen title="退货管理">
      <PagedList
        list={returns}
        row={back => {
          const {id, orderNo, refundStatus, createTime, refundAmount, auditTime} = back
          return (
            <FactRow
              facts={[
                ['订单号：', orderNo],
                ...factsOf(back),
                ['状态：', <StatusBadge key="status" of="purchaseReturn" status={refundStatus} />],
                ['发起时间：', createTime],
                ['退款金额：', money(refundAmount, {sign: '¥ ', decimals: null}), color.ok],
                ['审核时间：', auditTime, color.ok],
              ]}
              onPress={() => onOpen(id, () => void returns.refresh())}
            />
          )
        }}
      />
    </Screen>
  )
}
