import {feastInfo as api} from '@/api/feastInfo'
import {dayText, parseDate, timeText} from '@/core/dates'
import {isPhone} from '@/core/texts'
import {need, numberOf, pageOf, refuse, siteOf, textOf} from '../requests'
import {type Handler, signedIn} from '../service'
import {addLead, leads, showLead} from './records'

export const leadHandlers: Handler[] = [
  signedIn(api.add, (ask, owner, world) => {
    const feastType = numberOf(ask, 'feastType')
    const masterCellphone = need(ask, 'masterCellphone')
    if (feastType !== 0 && feastType !== 1) throw refuse('请选择宴席类型')
    if (!isPhone(masterCellphone)) throw refuse('请输入11位主家电话')
    siteOf(ask, '请选择村镇/小区')
    const day = parseDate(textOf(ask, 'holdDate'))
    if (!day) throw refuse('请输入举办日期')
    addLead(world, {
      owner,
      createTime: timeText(new Date()),
      feastType,
      masterName: need(ask, 'masterName'),
      masterCellphone,
      holdDate: dayText(day),
      addr: need(ask, 'address'),
      remark: textOf(ask, 'remark'),
    })
  }),
  signedIn(api.getMyInfoPage, (ask, account, world) => {
    const own = leads(world).filter(({owner}) => owner === account)
    const {pages, list} = pageOf(own.reverse(), ask)
    return {pages, list: list.map(showLead)}
  }),
]
