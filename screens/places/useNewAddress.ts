import {type AddressForm, custUserAddr, type DeliveryAddress} from '@/api/addr'
import type {Id} from '@/api/common'
import {useCreation} from '@/components/useCreation'
import {addr} from '@/models/addr'
import {run} from '@/models/run'

/** Whose addresses an address is added to. */
interface Owner {
  list: () => Promise<DeliveryAddress[]>
  add: (form: AddressForm) => Promise<void>
}

export const oneself: Owner = {
  list: () => run(addr).listAddr(),
  add: params => run(addr).addAddr({params}),
}

export const customer = (userId: Id): Owner => ({
  list: () => custUserAddr.getCustUserAddrLit({userId}),
  add: form => custUserAddr.addCustUserAddr({...form, userId}),
})

/** Adds an address once, though the answer may be lost. */
export const useNewAddress = ({list, add}: Owner, isNew: boolean) =>
  useCreation(add, {
    list,
    isMadeOf: (kept, {cellphone, poi, detail}) =>
      kept.cellphone === cellphone && kept.poi === poi && kept.detail === detail,
    about: isNew,
  })
