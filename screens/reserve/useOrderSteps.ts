import {useState} from 'react'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRemoval} from '@/components/useRemoval'
import {withOpener} from '@/components/withOpener'
import {ReserveStatus} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {isKeptAs} from '@/parts/reserve/isKeptAs'
import type {Draft, EditorProps, EditorRole} from './editorRole'
import {headOf} from './headOf'
import {type EditedDraft, newOrder} from './useDraft'

const question = (message: string, verb: string) => ({title: '提示', message, verb})

/** What becomes of an order as a whole: it is saved, submitted, audited or deleted. */
export function useOrderSteps(
  {navigation, route}: EditorProps,
  role: EditorRole,
  {record, order = newOrder, hasChanges, settle}: EditedDraft,
) {
  const {requests} = role
  const {id: reserveOrderId} = order
  const {callback} = route.params
  const [isRejecting, setRejecting] = useState(false)
  const [typedReason, setReason] = useState<string>()
  const rejectReason = typedReason ?? order.rejectReason ?? ''

  const on = withOpener(record, callback)
  const leave = () => {
    navigation.goBack()
    callback?.()
  }

  const send = async (draft: Draft) => (await role.save(draft)).orderId
  const create = useCreation(send, {
    list: async () => (await role.list({page: 1, pageSize: 10})).list,
    // The host may have ordered by himself meanwhile, which goes to its audit at once.
    isMadeOf: (listed, draft) =>
      listed.orderStatus === ReserveStatus.draft && isKeptAs(headOf(draft), headOf(listed)),
    about: !reserveOrderId,
  })
  const save = useAction(
    async () => {
      const saved = reserveOrderId ? {id: await send(order), form: order} : await create(order)
      toast.success('保存成功', 1)
      callback?.()
      // A new order is an edited one from here on.
      await settle({...saved.form, id: saved.id!})
    },
    {on},
  )
  /** An order goes on as it shows, also if its last changes have not been saved. */
  const saveChanges = async () => {
    if (hasChanges) await send(order)
  }
  const submit = useAction(
    async () => {
      if (!(await confirm(question(role.submitQuestion, '提交')))) return false
      await saveChanges()
      await requests.submitAudit({reserveOrderId})
      void alert('提示', role.submitted).then(leave)
    },
    {on},
  )
  const remove = useRemoval(on, {
    ask: question('是否确认删除本开单', '删除'),
    send: id => requests.delOrder({reserveOrderId: id}),
    done: () => void alert('提示', '删除成功').then(leave),
  })
  const audit = useAction(
    async (status: number) => {
      const isApproved = status === ReserveStatus.approved
      const approval = question('确认审核通过，且生成正式的宴席订单？', '通过')
      if (isApproved && !(await confirm(approval))) return false
      await saveChanges()
      await role.audit!({reserveOrderId, status, rejectReason})
      callback?.()
      const result = isApproved ? '生成订单成功，请转移至宴席订单页面查看' : '宴席开单已拒绝'
      void alert('提示', result).then(() => navigation.goBack())
    },
    {on},
  )
  return {
    save,
    submit,
    remove: () => remove(reserveOrderId, record.data?.realName),
    approve: () => audit(ReserveStatus.approved),
    reject: () => setRejecting(true),
    /** For the window that asks why the order is rejected. An approval sends that text, too. */
    rejection: {
      // After a lost answer the order may turn out to be rejected already.
      visible: isRejecting && order.orderStatus === ReserveStatus.inAudit,
      text: rejectReason,
      onChange: setReason,
      onClose: () => setRejecting(false),
      onDone: () => audit(ReserveStatus.rejected),
    },
  }
}
