import {useRef, useState} from 'react'
import type {Id} from '@/api/common'
import {OutlineButton} from '@/components/OutlineButton'
import {Screen} from '@/components/Screen'
import {color} from '@/components/theme'
import {useAction} from '@/components/useAction'
import {useOpening} from '@/components/useOpening'
import {useRecord} from '@/components/useRecord'
import {TakeStatus} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {feastTakeBill} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {useAgentUser} from '@/parts/people/useAgentUser'
import {TakeBills} from '@/parts/takeBills/TakeBills'
import type {ScreenProps} from '../routes'
import {type PickUpTime, PickUpDialog} from './PickUpDialog'
import {viewersOf} from './viewersOf'

const isConfirmed = ({takeStatus}: {takeStatus: number}) => takeStatus !== TakeStatus.preview

/** The take bills that a sub-order has just been split into. Each is confirmed with a time. */
export default function AgentFeastTakeBillPreview({
  navigation,
  route,
}: ScreenProps<'AgentFeastTakeBillPreview'>) {
  const {logId, callback} = route.params
  const {canManageOrders} = useAgentUser()
  const [chosen, setChosen] = useState<Id>()
  /** The bill that is about to be confirmed. */
  const [asked, setAsked] = useState<Id>()
  // Stays for the next bill.
  const [time, setTime] = useState<PickUpTime>({day: '', clock: '05:30'})

  /** That the last bill is done also shows after an answer was lost. */
  const hasConfirmed = useRef(false)
  const finish = async () => {
    callback?.()
    if (!navigation.isFocused()) return
    const message = '是否返回去执行采购操作'
    if (await confirm({title: '已完成全部提货单', message})) navigation.goBack()
  }
  const shown = useRecord(async () => {
    const bills = await run(feastTakeBill).getPreviewFeastTakeBillList({logId})
    if (bills.length === 0) toast.fail('预览提货单失败，请稍后重试')
    else if (hasConfirmed.current && bills.every(isConfirmed)) void finish()
    return bills
  })
  useOpening(() => alert('提示', '请确认每一个提货单后，页面会提示跳转到采购预览页面'))

  const bills = shown.data ?? []
  const bill = bills.find(({id}) => id === chosen) ?? bills[0]
  const canConfirm = canManageOrders && bill && !isConfirmed(bill)

  const submit = useAction(
    async (feastTakeBillId: Id) => {
      const payload = {feastTakeBillId, pickUpTime: `${time.day} ${time.clock}:00`}
      hasConfirmed.current = true
      await run(feastTakeBill).submitTakeBill(payload)
      await shown.loadAnew()
    },
    {on: shown},
  )
  return (
    <Screen title="提货单预览" retry={shown.retry}>
      <TakeBills
        bills={bills}
        bill={bill}
        onChoose={({id}) => setChosen(id)}
        isDone={isConfirmed}
        actions={
          canConfirm && (
            <OutlineButton text="确认提货单" tint={color.brand} onPress={() => setAsked(bill.id)} />
          )
        }
        {...viewersOf(navigation)}
      />
      {canConfirm && asked === bill.id && (
        <PickUpDialog
          time={time}
          onChange={setTime}
          onClose={() => setAsked(undefined)}
          onDone={() => submit(bill.id)}
        />
      )}
    </Screen>
  )
}
