import {accountOf} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import {feastOrders} from '../feastOrders/records'
import type {World} from '../world'
import {addLead} from './records'

/** The sample member has heard of the last banquet, and of every third one before it. */
export function sampleLeads(world: World) {
  const owner = accountOf(world, samplePhones.会员)!
  for (const order of feastOrders(world).filter(
    (_, index, {length}) => (length - index) % 3 === 1,
  )) {
    addLead(world, {
      owner,
      createTime: order.createTime,
      feastType: 0,
      masterName: order.realName,
      masterCellphone: order.cellphone,
      holdDate: order.arrivalTime,
      addr: order.addr,
      remark: '',
    })
  }
}
