import {ReserveStatus} from '@/core/codes'
import {addDays, dayText} from '@/core/dates'
import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {cooks} from '../cooks/records'
import {goodsFor, menus} from '../feastOrders/samples'
import {places} from '../places/records'
import {stores} from '../stores/records'
import {newId, type World} from '../world'
import {openReserveOrder} from './records'

const {draft, inAudit, approved, rejected} = ReserveStatus

/** From the newest order on; all older ones have been approved. */
const statuses = [inAudit, inAudit, rejected, approved, draft, approved, approved, rejected]

const hosts = ['周秀兰', '周建军', '肖国强', '周晓梅', '周文斌', '肖玉珍', '周德福']
const villages = ['清泉花园', '大桥村村民委员会', '新塘村卫生室', '车江农贸市场']

/** More than one page of what the sample customer has submitted. */
export function sampleReserveOrders(world: World) {
  const owner = accountOf(world, samplePhones.顾客)!
  for (let age = 33; age >= 0; age -= 1) {
    const time = addDays(new Date(), -1 - 6 * age)
    time.setHours(8 + ((age * 5) % 12), (age * 17) % 60, (age * 29) % 60)
    const village = places.find(({name}) => name === villages[age % villages.length])!
    const {city, district, town, street, latitude, longitude} = village
    const order = openReserveOrder(
      world,
      {
        owner,
        arrivalTime: dayText(addDays(time, 14)),
        userAddr: {
          id: newId(),
          realName: hosts[age % hosts.length],
          gender: 0,
          cellphone: `1378734${2016 + 41 * age}`,
          poi: village.name,
          addr: district + town + street,
          detail: `${age + 1}号`,
          tagId: null,
          tagName: '',
          latitude,
          longitude,
          defaultAddr: 'N',
          cityName: city,
          districtName: district,
          locationName: district,
        },
        store: age % 3 === 0 ? stores(world)[0] : undefined,
        cook: age % 2 === 0 ? cooks(world)[age % cooks(world).length] : undefined,
        goods: goodsFor(world, Object.values(menus)[age % 5], 6 + (age % 9)),
      },
      time,
    )
    order.orderStatus = statuses[age] ?? approved
  }
}
