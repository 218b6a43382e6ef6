import {useState} from 'react'
import type {DeliveryAddress} from '@/api/addr'
import {noSettlementAddr} from '@/models/addr'
import {useModel} from '@/models/store'

/**
 * The address that an order goes to, picked out of those that the service place delivers to. While
 * picking, one can also change and delete addresses: the picked one follows.
 */
export function useDeliveryAddress() {
  const [picked, setPicked] = useState<DeliveryAddress>()
  const listed = useModel('addr', addr => addr.settlementAddr)
  const address =
    listed === noSettlementAddr ? picked : listed.availableAddr.find(({id}) => id === picked?.id)
  return [address, setPicked] as const
}
