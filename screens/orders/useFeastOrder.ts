import type {Id} from '@/api/common'
import {useRecord} from '@/components/useRecord'
import {accept} from '@/core/reply'
import {dispatch} from '@/models/store'

/** The order that a screen was opened for, once it has loaded, and how to load it again. */
export const useFeastOrder = (orderId: Id) =>
  useRecord(
    async () => {
      const order = accept(
        await dispatch({type: 'banquetOrderDetail/getBanquetOrderDetail', payload: {orderId}}),
      )
      const {orderItems} = order
      dispatch({type: 'banquetOrderDetail/save', payload: {orderInfo: order, orderItems}})
      return order
    },
    {loading: false, refused: false},
  )
