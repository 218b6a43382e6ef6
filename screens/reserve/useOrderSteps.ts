import {useRef, useState} from 'react'
import type {Id} from '@/api/common'
import {useAction} from '@/components/useAction'
import {ReserveStatus} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {accept, Code} from '@/core/reply'
import type {EditorProps, EditorRole} from './editorRole'
import {isKeptAs} from './headOf'
import type {EditedDraft} from './useDraft'

/** What becomes of an order as a whole: it is saved, submitted, audited or deleted. */
export function useOrderSteps(
  {navigation, route}: EditorProps,
  role: EditorRole,
  {record, order, settle}: EditedDraft,
) {
  const {requests} = role
  const reserveOrderId = order?.id ?? ''
  /** The list behind the editor, as far as it still wants to know. */
  const callback = useRef(route.params.callback)
  const [isRejecting, setRejecting] = useState(false)
  const [typedReason, setReason] = useState<string>()
  const rejectReason = typedReason ?? order?.rejectReason ?? ''

  const leave = () => {
    navigation.goBack()
    callback.current?.()
  }
  /** A new order is an edited one from here on. */
  const goOn = async (orderId: Id) => {
    toast.success('保存成功', 1)
    if (role.callback.onSave) callback.current?.()
    if (!role.callback.afterSave) callback.current = undefined
    await settle(order!, orderId)
  }

  const orderAndList = {
    ...record,
    reload() {
      callback.current?.()
      return record.reload()
    },
  }
  /** After a lost answer the server may have opened a new order all the same. */
  const findOpened = async () => {
    const reply = await role.list({page: 1, pageSize: 10}).catch(() => undefined)
    const opened = reply?.data?.list.find(
      listed => listed.orderStatus === ReserveStatus.draft && isKeptAs(order!, listed),
    )
    if (opened) await goOn(opened.id)
  }
  /** Likewise an order that it no longer knows has been deleted. */
  const findDeleted = async () => {
    const reply = await requests.getDetail({orderId: reserveOrderId}).catch(() => undefined)
    if (reply && reply.code !== Code.ok) leave()
    else await orderAndList.reload()
  }

  const save = useAction(async () => goOn(accept(await role.save(order!)).orderId), {
    on: reserveOrderId ? orderAndList : {...record, reload: findOpened},
  })
  const submit = useAction(
    async () => {
      accept(await requests.submitAudit({reserveOrderId}))
      void alert('提示', role.submitted).then(leave)
    },
    {on: orderAndList},
  )
  const remove = useAction(
    async () => {
      accept(await requests.delOrder({reserveOrderId}))
      void alert('提示', '删除成功').then(leave)
    },
    {on: {...record, reload: findDeleted}},
  )
  const audit = useAction(
    async (status: number) => {
      accept(await role.audit!({reserveOrderId, status, rejectReason}))
      setRejecting(false)
      callback.current?.()
      const isApproved = status === ReserveStatus.approved
      const result = isApproved ? '生成订单成功，请转移至宴席订单页面查看' : '宴席开单已拒绝'
      void alert('提示', result).then(() => navigation.goBack())
    },
    {on: orderAndList},
  )

  const ask = async (message: string, verb: string, act: () => Promise<unknown>) => {
    if (await confirm({title: '提示', message, verb})) await act()
  }
  return {
    save,
    submit: () => ask(role.submitQuestion, '提交', submit),
    remove: () => ask('是否确认删除本开单', '删除', remove),
    approve: () =>
      ask('确认审核通过，且生成正式的宴席订单？', '通过', () => audit(ReserveStatus.approved)),
    reject: () => setRejecting(true),
    /** For the window that asks why. What stands in it goes out with an approval, too. */
    rejection: {
      // After a lost answer the order may turn out to be rejected already.
      visible: isRejecting && order?.orderStatus === ReserveStatus.inAudit,
      start: rejectReason,
      onChange: setReason,
      onClose: () => setRejecting(false),
      onDone: () => void audit(ReserveStatus.rejected),
    },
  }
}
