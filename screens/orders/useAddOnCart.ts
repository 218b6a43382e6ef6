import {useRef, useState} from 'react'
import type {addOnCart, FeastOrderAddCartItem as Line} from '@/api/addOnCart'
import type {Id} from '@/api/common'
import {useAction} from '@/components/useAction'
import {useOpening} from '@/components/useOpening'
import {alert, confirm, toast} from '@/core/dialogs'
import {accept} from '@/core/reply'

export type CartRequests = typeof addOnCart.cust

/**
 * The goods gathered for an order, once they have loaded. They change here when the server has
 * changed them.
 */
export function useAddOnCart(feastOrderId: Id, cart: CartRequests, onSubmitted: () => void) {
  const [lines, setLines] = useState<Line[]>()
  const newest = useRef(0)

  const load = useAction(
    async () => {
      // Each product that is added loads the cart anew, and a reply may overtake another.
      const turn = (newest.current += 1)
      const found = accept(await cart.getFeastOrderAddCartList({feastOrderId}))
      if (turn === newest.current) setLines(found)
    },
    {isParallel: true},
  )
  useOpening(load)

  const change = (id: Id, fields: Partial<Line>) => {
    setLines(now => now?.map(line => (line.id === id ? {...line, ...fields} : line)))
    toast.success('修改成功', 0.5)
  }
  const setCount = useAction(
    async ({id}: Line, count: number) => {
      accept(await cart.updateItemCount({cartId: id, count}))
      change(id, {count})
    },
    {isParallel: true},
  )
  const setRemark = useAction(
    async ({id}: Line, remark: string) => {
      accept(await cart.updateItemRemark({cartId: id, remark}))
      change(id, {remark})
    },
    {isParallel: true},
  )
  const delItem = useAction(
    async ({id}: Line) => {
      accept(await cart.delItem({cartId: id}))
      setLines(now => now?.filter(line => line.id !== id))
      toast.success('删除成功', 0.5)
    },
    {isParallel: true},
  )
  const del = useAction(async () => {
    accept(await cart.del({feastOrderId}))
    setLines([])
    toast.success('清理成功')
  })
  const send = useAction(async () => {
    accept(await cart.submit({feastOrderId}))
    void alert('提示', '生成订单成功，请去订单查看').then(onSubmitted)
  })

  return {
    lines,
    load,
    setCount,
    setRemark,
    async remove(line: Line) {
      const message = `是否确定删除[${line.productName}]`
      if (await confirm({title: '提示', message, verb: '删除'})) await delItem(line)
    },
    async clear() {
      const message = '是否清除加单商品'
      if (await confirm({title: '提示', message, verb: '清除'})) await del()
    },
    async submit() {
      if (!lines?.length) return toast.fail('请添加商品后提交')
      const message = '是否确认生成宴席加单'
      if (await confirm({title: '提示', message, verb: '生成'})) await send()
    },
  }
}
