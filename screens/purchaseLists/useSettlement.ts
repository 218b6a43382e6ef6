import {useState} from 'react'
import type {Id} from '@/api/common'
import type {SettleAsk} from '@/api/purchaseLists'
import type {reserveOrders} from '@/api/reserveOrders'
import {useAction} from '@/components/useAction'
import {useCreation} from '@/components/useCreation'
import {useRecord} from '@/components/useRecord'
import {OrderSource} from '@/core/codes'
import {alert, confirm, toast} from '@/core/dialogs'
import {isKeptAs} from '@/parts/reserve/isKeptAs'
import type {LookUps} from '@/parts/reserve/lookUps'
import type {ScreenProps} from '../routes'
import type {Gathered, GatheredLine} from './gathered'
import {askOf, useHead} from './useHead'

export type SettlementNavigation = ScreenProps<
  'MerchantFeastSettlement' | 'CookFeastCartSettleOrder' | 'CookFeastReserveTemplateSettle'
>['navigation']

const needs = {
  userId: '请先输入消费者手机',
  addr: '请先选择收货地址',
  arrivalTime: '请先选择到货时间',
}

export interface SettlementOptions {
  load: () => Promise<Gathered>
  /** The requests of the user's role. */
  requests: LookUps & Pick<typeof reserveOrders.cook, 'getMyPage'>
  /** What can't be missing, in the order in which it is asked for. */
  needed: (keyof typeof needs)[]
  send: (ask: SettleAsk, lineIds: Id[]) => Promise<void>
  /** Where the user goes once the order is made. */
  onDone: () => void
}

/** Turns gathered goods into a reserve order. */
export function useSettlement({load, requests, needed, send, onDone}: SettlementOptions) {
  const create = useCreation(
    ({ask, lineIds}: {ask: SettleAsk; lineIds: Id[]}) => send(ask, lineIds),
    {
      list: async () => (await requests.getMyPage({page: 1, pageSize: 10})).list,
      // Families order through the user, too, and many for the same day.
      isMadeOf: (order, {ask: {userId, arrivalTime, remark, tentCount, fridgeCount}}) =>
        order.orderSource !== OrderSource.customer &&
        isKeptAs(
          {userId: userId ?? '', arrivalTime, description: remark, tentCount, fridgeCount},
          order,
        ),
    },
  )

  /** The lines that the screen has opened with. */
  const [first, setFirst] = useState<GatheredLine[]>()
  const goods = useRecord(
    async () => {
      const {lines, sum} = await load()
      const found = lines.filter(line => line !== null)
      setFirst(now => now ?? found)
      return {sum, lines: found}
    },
    {lost: '网络异常，请稍后再试'},
  )
  const {lines = []} = goods.data ?? {}
  const fields = useHead(requests)
  const {head} = fields

  const submit = useAction(
    async () => {
      const missing = needed.find(field => (head[field] ?? '') === '')
      if (missing) return toast.fail(needs[missing])
      const message = '是否确认提交订单'
      if (!(await confirm({title: '提示', message, verb: '提交'}))) return false
      await create({ask: askOf(head), lineIds: lines.map(({id}) => id)})
      void alert('结果', '提交成功').then(onDone)
    },
    {on: {loadInPlace: goods.loadInPlace}},
  )
  return {
    goods,
    /** What can no longer be ordered, as goods that aren't sold any more. */
    gone: (first ?? []).filter(({id}) => !lines.some(line => line.id === id)),
    ...fields,
    submit,
  }
}

export type Settlement = ReturnType<typeof useSettlement>
