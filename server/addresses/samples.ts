import type {DeliveryAddress} from '@/api/addr'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {places} from '../places/records'
import {newId, share, type World} from '../world'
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
    detail: '16号，晒谷坪旁',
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
function addressAt(sample: Sample): DeliveryAddress {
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

/** Who orders banquets in the sample data, by name. */
const hosts = share((): string[] => [])

/** Where somebody lives: the same person has one phone, and one door in a place. */
export function homeOf(world: World, realName: string, poi: string): DeliveryAddress {
  const known = samples.find(sample => sample.realName === realName && sample.poi === poi)
  if (known) return addressAt({cellphone: samplePhones.顾客, ...known})
  if (!hosts(world).includes(realName)) hosts(world).push(realName)
  const number = hosts(world).indexOf(realName)
  const {category} = places.find(({name}) => name === poi)!
  const details: Record<string, string> = {
    房地产: `${1 + (number % 9)}栋${1 + (number % 3)}单元${1 + (number % 6)}02`,
    酒店: '宴会厅',
    美食: '二楼大厅',
  }
  const side = ['东侧', '对面', '后排', '西侧'][number % 4]
  return addressAt({
    realName,
    cellphone: `1378734${1016 + 37 * number}`,
    poi,
    detail: details[category] ?? `${side}${2 + ((number * 7) % 40)}号`,
  })
}

/** The sample customer's addresses: two where banquets are delivered, one where they are not. */
export function sampleAddresses(world: World) {
  const owner = accountOf(world, samplePhones.顾客)!
  for (const sample of samples) {
    addresses(world).push({owner, ...addressAt({cellphone: owner.cellphone, ...sample})})
  }
}
