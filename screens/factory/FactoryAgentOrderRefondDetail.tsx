import {useState} from 'react'
import {factoryAgentOrder, ReturnStatus} from '@/api/purchaseOrders'
import {ButtonPair} from '@/components/ButtonPair'
import {TextDialog} from '@/components/TextDialog'
import {useAction} from '@/components/useAction'
import {confirm, toast} from '@/core/dialogs'
import {viewPicture} from '@/parts/photos/viewPicture'
import {ReturnDetail, useReturn} from '@/parts/purchases/ReturnDetail'
import type {ScreenProps} from '../routes'

/** The supplier takes goods back, or says why not. */
export default function FactoryAgentOrderRefondDetail({
  navigation,
  route,
}: ScreenProps<'factoryAgentOrderRefondDetail'>) {
  const record = useReturn('factory', route.params.refundId)
  /** Set while it is being written. */
  const [reason, setReason] = useState<string>()
  const {data: back, change} = record
  const isOpen = back?.refundStatus === ReturnStatus.inAudit

  const approve = useAction(
    async () => {
      const question = {title: '提示', message: '是否确认审核通过', verb: '确认'}
      if (!(await confirm(question))) return false
      await factoryAgentOrder.approve({refundId: back!.id})
      change(now => ({...now, refundStatus: ReturnStatus.approved}))
      toast.success('审核通过成功')
    },
    {on: record},
  )
  const reject = useAction(
    async (rejectReason: string) => {
      await factoryAgentOrder.reject({refundId: back!.id, rejectReason})
      change(now => ({...now, refundStatus: ReturnStatus.rejected}))
      toast.success('审核拒绝成功')
    },
    {on: record},
  )
  return (
    <ReturnDetail
      side="factory"
      record={record}
      onPicture={viewPicture(navigation)}
      foot={
        isOpen && (
          <ButtonPair
            plain={{text: '拒绝', onPress: () => setReason('')}}
            main={{text: '审核通过', onPress: () => void approve()}}
          />
        )
      }
    >
      <TextDialog
        visible={isOpen && reason !== undefined}
        title="编辑拒绝原因"
        placeholder="请输入拒绝原因"
        text={reason}
        onChange={setReason}
        onClose={() => setReason(undefined)}
        onDone={reject}
      />
    </ReturnDetail>
  )
}
