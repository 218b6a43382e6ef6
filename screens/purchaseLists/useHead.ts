import {useState} from 'react'
import type {Id} from '@/api/common'
import type {SettleAsk} from '@/api/purchaseLists'
import type {FeastReserveOrder} from '@/api/reserveOrders'
import {useTelling} from '@/components/useTelling'
import type {Person} from '@/parts/people/PhoneDialog'
import {lookUpCook, lookUpHost, type LookUps} from '@/parts/reserve/lookUps'

/** What is filled in before gathered goods become an order. */
interface Head
  extends Pick<
    FeastReserveOrder,
    | 'cellphone'
    | 'userAddr'
    | 'arrivalTime'
    | 'tentCount'
    | 'fridgeCount'
    | 'cookerId'
    | 'cookInfo'
    | 'cookerApply'
  > {
  userId: Id | null
  /** The address's id; null once another host has been named. */
  addr: Id | null
  cookerCellphone: string
  description: string
  photos: string[]
}

const start: Head = {
  userId: null,
  cellphone: '',
  addr: '',
  userAddr: null,
  arrivalTime: '',
  tentCount: 0,
  fridgeCount: 0,
  cookerId: null,
  cookerCellphone: '',
  cookInfo: null,
  cookerApply: null,
  description: '',
  photos: [],
}

export const askOf = (head: Head): SettleAsk => ({
  userId: head.userId,
  custUserAddrId: head.addr,
  cookerId: head.cookerId,
  cookCellphone: head.cookerCellphone,
  remark: head.description,
  tentCount: head.tentCount,
  fridgeCount: head.fridgeCount,
  arrivalTime: head.arrivalTime,
  originalImg: head.photos,
})

/** Who gets gathered goods, when and where. */
export function useHead(lookUps: LookUps) {
  const [head, setHead] = useState(start)
  const [person, setPerson] = useState<Person>()
  const tell = useTelling()
  const change = (fields: Partial<Head>) => setHead(now => ({...now, ...fields}))

  const findCook = async (cellphone: string) => {
    // The former chef doesn't answer to the new number, whatever comes of the look-up.
    change({cookerCellphone: cellphone, cookerId: null, cookInfo: null, cookerApply: null})
    const found = await lookUpCook(lookUps, cellphone)
    // The number stands there already, also for who has closed the window meanwhile.
    setHead(now => (now.cookerCellphone === cellphone ? {...now, ...found} : now))
    return found
  }
  const find = (cellphone: string, who: Person): Promise<Partial<Head>> =>
    who === '主家' ? lookUpHost(lookUps, cellphone) : findCook(cellphone)
  return {
    head,
    change,
    /** Whose number is being asked for. */
    person,
    askPhone: setPerson,
    find,
    /** Fills in somebody whose number needn't be asked for. */
    fillIn: (cellphone: string, who: Person) =>
      void tell(async () => change(await find(cellphone, who))),
  }
}
