import {useEffect, useEffectEvent, useState} from 'react'
import type {Id} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {useAction} from '@/components/useAction'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'

/** The order that a screen was opened for, once it has loaded, and how to load it again. */
export function useFeastOrder(orderId: Id) {
  const [order, setOrder] = useState<FeastOrder>()
  const load = useAction(
    async () => {
      const data = accept(
        await dispatch({type: 'banquetOrderDetail/getBanquetOrderDetail', payload: {orderId}}),
      )
      setOrder(data)
      const {orderItems} = data
      dispatch({type: 'banquetOrderDetail/save', payload: {orderInfo: data, orderItems}})
    },
    {loading: false, refused: false},
  )
  const start = useEffectEvent(() => void load())
  useEffect(() => start(), [])
  return [order, load] as const
}
