import type {Id} from '@/api/common'
import type {SettleAsk} from '@/api/purchaseLists'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, confirm, networkError, toast} from '@/core/dialogs'
import {accept, type Envelope} from '@/core/reply'
import type {LookUps} from '@/parts/reserve/lookUps'
import type {ScreenProps} from '../routes'
import type {Gathered} from './gathered'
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
  lookUps: LookUps
  /** What can't be missing, in the order in which it is asked for. */
  needed: (keyof typeof needs)[]
  send: (ask: SettleAsk, lineIds: Id[]) => Promise<Envelope>
  /** Where the user goes once the order is made. */
  onDone: () => void
  /** What a lost answer shows. */
  lost?: string
}

/** Turns gathered goods into a reserve order. */
export function useSettlement(options: SettlementOptions) {
  const {load, lookUps, needed, send, onDone, lost = networkError} = options
  const goods = useRecord(
    async () => {
      const {lines, sum} = await load()
      return {sum, lines: lines.filter(line => line !== null)}
    },
    {lost: '网络异常，请稍后再试'},
  )
  const {data: {lines} = {lines: []}} = goods
  const fields = useHead(lookUps, goods)
  const {head} = fields

  const finish = () => void alert('结果', '提交成功').then(onDone)
  /** Goods leave their list with the order: if they have gone, only its answer was lost. */
  const findOrdered = async () => {
    const left = await load().catch(() => undefined)
    if (left?.lines.length === 0 && lines.length > 0) return finish()
    toast.fail(lost)
    await goods.reload()
  }
  const submit = useAction(
    async () => {
      const ids = lines.map(({id}) => id)
      accept(await send(askOf(head), ids))
      finish()
    },
    {on: {...goods, reload: findOrdered}, lost: false},
  )
  return {
    goods,
    ...fields,
    async askToSubmit() {
      const missing = needed.find(field => (head[field] ?? '') === '')
      if (missing) return toast.fail(needs[missing])
      const message = '是否确认提交订单'
      if (await confirm({title: '提示', message, verb: '提交'})) await submit()
    },
  }
}

export type Settlement = ReturnType<typeof useSettlement>
