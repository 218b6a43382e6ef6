import {useEffect} from 'react'
import type {PickupStore} from '@/api/groupbuy'
import {useRecord} from '@/components/useRecord'
import {groupBuy} from '@/models/groupBuy'
import {run} from '@/models/run'
import {servicePlace} from '@/models/servicePlace'
import {stateOf, useModel} from '@/models/store'

/** Where group-buy goods can be fetched. Each load begins with the nearest store. */
export function usePickupStores() {
  const chosenId = useModel('groupBuy', groupBuy => groupBuy.curmerchantId)
  const {data: stores, loadInPlace, retry} = useRecord(listStores, {refused: false})
  useEffect(() => {
    if (stores) choose(stores[0])
  }, [stores])
  return {stores, store: stores?.find(({id}) => id === chosenId), choose, loadInPlace, retry}
}

async function listStores() {
  const {latitude, longitude} = stateOf('addr')
  const payload = {latitude, longitude, ...servicePlace()}
  return await run(groupBuy).getstoreList(payload)
}

/** Orders go to this store from now on. */
function choose(store: PickupStore | undefined) {
  const {id = '', merchantName = ''} = store ?? {}
  run(groupBuy).save({curmerchantId: id, merchantName})
}
