import type {Id} from '@/api/common'
import type {FeastOrder} from '@/api/feastOrders'
import {useRecord} from '@/components/useRecord'
import {banquetOrderDetail} from '@/models/banquetOrderDetail'
import {run} from '@/models/run'

/** The order that a screen was opened for, once it has loaded. `keep` gets a copy whenever it changes. */
export const useFeastOrder = (orderId: Id, keep?: (order: FeastOrder) => void) =>
  useRecord(
    async () => {
      const order = await run(banquetOrderDetail).getBanquetOrderDetail({orderId})
      const {orderItems} = order
      run(banquetOrderDetail).save({orderInfo: order, orderItems})
      return order
    },
    {loading: false, refused: false, keep},
  )
