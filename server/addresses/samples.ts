import type {DeliveryAddress} from '@/api/addr'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {places} from '../places/records'
import {newId, type World} from '../world'
import {addresses} from './records'

type Sample = Pick<DeliveryAddress, 'realName' | 'cellphone' | 'poi' | 'detail'> &
  Partial<DeliveryAddress>

const samples: (Omit<Sample, 'cellphone'> & Partial<Sample>)[] = [
  {
    realName: '周秀兰',
    gender: 1,
    poi: '清泉花园',
    detail: '3栋2单元501',
    tagId: 0,
    tagName: '家',
  },
  {
    realName: '周建军',
    gender: 0,
    poi: '大桥村村民委员会',
    detail: '大桥村3组16号，晒谷坪旁',
    cellphone: '13787340016',
  },
  {
    realName: '周秀兰',
    gender: 1,
    poi: '洪桥中学',
    detail: '教师宿舍2栋304',
    tagId: 2,
    tagName: '学校',
  },
]

/** An address in one of the sample places. */
export function addressAt(sample: Sample): DeliveryAddress {
  const {city, district, town, street, latitude, longitude} = places.find(
    ({name}) => name === sample.poi,
  )!
  return {
    id: newId(),
    gender: 0,
    addr: district + town + street,
    tagId: null,
    tagName: '',
    latitude,
    longitude,
    defaultAddr: 'N',
    cityName: city,
    districtName: district,
    locationName: district,
    ...sample,
  }
}

/** The sample customer's addresses: two where banquets are delivered, one where they are not. */
export function sampleAddresses(world: World) {
  const owner = accountOf(world, samplePhones.顾客)!
  for (const sample of samples) {
    addresses(world).push({owner, ...addressAt({cellphone: owner.cellphone, ...sample})})
  }
}
