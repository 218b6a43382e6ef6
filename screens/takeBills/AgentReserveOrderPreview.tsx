import {useState} from 'react'
import type {AgentReserveOrder} from '@/api/agentReserveOrder'
import type {Id} from '@/api/common'
import {Screen} from '@/components/Screen'
import {TextDialog} from '@/components/TextDialog'
import {useAction} from '@/components/useAction'
import {useRecord} from '@/components/useRecord'
import {alert, confirm, toast} from '@/core/dialogs'
import {withFields} from '@/core/rows'
import {feastTakeBill} from '@/models/agentFeastOrders'
import {run} from '@/models/run'
import {HandOverCard, BillSupplier} from '@/parts/takeBills/TakeBills'
import type {ScreenProps} from '../routes'
import {Procurement} from './Procurement'
import {useProcurement} from './useProcurement'
import {viewersOf} from './viewersOf'

type Line = AgentReserveOrder['items'][number]

/** The purchase order that a take bill has become, before it goes to the supplier. */
export default function AgentReserveOrderPreview({
  navigation,
  route,
}: ScreenProps<'agentReserveOrderPreview'>) {
  const {orderId: reserveOrderId, distributionInfo, logId, callback} = route.params
  const [remarked, setRemarked] = useState<Line>()
  const {onPicture, onPlace} = viewersOf(navigation)
  const shown = useRecord(() => run(feastTakeBill).getAgentReserveOrder({reserveOrderId}))
  const changeLine = (itemId: Id, fields: Partial<Line>) =>
    shown.change(order => ({
      ...order,
      items: withFields(order.items, itemId, fields),
    }))
  const create = useProcurement({
    logId,
    billId: distributionInfo?.id,
    send: run(feastTakeBill).submitAgentReserveOrder,
  })

  const setCount = useAction(
    async (itemId: Id, count: number) => {
      await run(feastTakeBill).updateReserveOrderItemCount({itemId, count})
      changeLine(itemId, {sendCount: count})
      toast.success('数量更新成功')
    },
    {on: shown},
  )
  const setRemark = useAction(
    async (itemId: Id, text: string) => {
      await run(feastTakeBill).updateReserveOrderItemRemark({itemId, remark: text})
      changeLine(itemId, {remark: text})
      toast.success('备注更新成功')
    },
    {on: shown},
  )
  const submit = useAction(
    async () => {
      const ask = {reserveOrderId}
      if (!(await confirm({title: '提示', message: '是否确认提交采购单', verb: '提交'})))
        return false
      await create(ask)
      callback?.()
      void alert('提示', '提交成功', '确认').then(() => navigation.goBack())
    },
    {on: {loadAnew: callback, loadInPlace: shown.loadInPlace}},
  )

  const {data: order, retry} = shown
  return (
    <Screen title="采购单预览" retry={retry}>
      {order && (
        <Procurement
          lines={order.items}
          quantityOf={line => line.sendCount}
          quantityLabel="采购数："
          onQuantity={setCount}
          onRemark={setRemarked}
          submitText="提交采购单"
          onSubmit={() => void submit()}
          onPicture={onPicture}
        >
          <BillSupplier
            name={order.factoryName}
            person={order.factoryLegalPerson}
            number={order.factoryCellphone}
            address={order.factoryAddress}
          />
          <HandOverCard place={distributionInfo} onPlace={onPlace} />
        </Procurement>
      )}
      <TextDialog
        visible={remarked !== undefined}
        title="编辑备注"
        text={remarked?.remark}
        placeholder="请输入产品备注"
        onChange={text => setRemarked({...remarked!, remark: text})}
        onClose={() => setRemarked(undefined)}
        onDone={text => setRemark(remarked!.id, text)}
      />
    </Screen>
  )
}
