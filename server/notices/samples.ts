import {NoticeType} from '@/api/notices'
import {agents, agentWorkers} from '../agents/records'
import {atWork, daysAfter, daysAgo} from '../daysAgo'
import type {World} from '../world'
import {draftNotice, publishNotice, revokeNotice} from './records'

const {store, cook} = NoticeType

type Row = [noticeType: number, title: string, content: string]

/** What an agent has to say, the newest last. */
const published: Row[] = [
  [
    cook,
    '宴席服装领取通知',
    '新款厨师服已到服务中心，每位师傅两套。\n请带身份证到前台领取，周日休息。',
  ],
  [store, '金牌店招牌更换', '新招牌本月底前统一安装，安装师傅会提前一天电话联系，请留出门头位置。'],
  [
    cook,
    '食品安全培训',
    '下周三下午两点在服务中心二楼培训，内容是冷链食材解冻和留样。\n请提前十分钟签到，未参加的师傅暂停接单一周。',
  ],
  [store, '冰柜借用登记', '近期宴席多，冰柜紧张。需要借用的门店请提前三天登记，用完第二天归还。'],
  [cook, '接单后请及时回电', '接到宴席订单后请在两小时内联系主家，确认桌数、菜单和灶台情况。'],
  [
    store,
    '节假日配送安排',
    '节假日每天配送两趟：上午七点和下午三点。\n节日当天的订单请提前三天提交，逾期不保证按时送达。',
  ],
  [
    store,
    '白酒饮料整箱退货说明',
    '未拆封的整箱白酒、饮料可在宴席后三天内退回，门店代收时请核对箱数并拍照。',
  ],
  [
    cook,
    '下月宴席提前报名',
    '下月的好日子多，宴席集中。\n请各位师傅在本月底前报上可以接单的日期，我们好安排帮厨和餐具。',
  ],
  [store, '分润结算安排', '本月分润在月底前结清，请核对您名下的宴席订单，有疑问请联系您的业务员。'],
]

const drafts: Row[] = [
  [store, '水饺促销方案', '鲜肉水饺买十送一，活动海报下周送到各门店。'],
  [cook, '新菜试做邀请', '下周三试做三道新菜，欢迎各位师傅来服务中心品尝提意见。'],
]

/** What gets cheap in each month, and what cooks make of it. */
const seasons: [goods: string, dish: string][] = [
  ['冬笋和白萝卜', '腊肉炒冬笋'],
  ['红菜薹和腊鱼', '腊味合蒸'],
  ['春笋和韭菜', '油焖春笋'],
  ['蕨菜和草鱼', '红烧草鱼块'],
  ['蚕豆和新蒜', '蒜蓉开背虾'],
  ['黄瓜和仔鸭', '永州血鸭'],
  ['青椒和空心菜', '农家小炒肉'],
  ['丝瓜和冬瓜', '冬瓜排骨汤'],
  ['莲藕和板栗', '板栗烧鸡'],
  ['芋头和螃蟹', '香辣蟹'],
  ['冰糖橙和南瓜', '南瓜饼'],
  ['白菜和羊肉', '清炖羊肉'],
]

/** The monthly word on prices, to stores and to cooks in turn. */
const monthly = (date: Date, index: number): Row => {
  const month = `${date.getFullYear()}年${date.getMonth() + 1}月`
  const [goods, dish] = seasons[date.getMonth()]
  return index % 2 === 0
    ? [store, `${month}价格调整`, `${goods}大量上市，本月起降价，其他商品请以商品列表为准。`]
    : [cook, `${month}推荐菜单`, `本月推荐“${dish}”，${goods}已经上架，新鲜又划算。`]
}

const months = 24

export function sampleNotices(world: World) {
  const writerOf = (agent: object) => agentWorkers(world).find(worker => worker.agent === agent)!
  const today = new Date()
  for (const writer of agents(world).map(writerOf)) {
    const write = (row: Row) => {
      const [noticeType, title, content] = row
      return draftNotice(world, writer, {noticeType, title, content})
    }
    for (let age = months; age > 0; age -= 1) {
      const date = atWork(new Date(today.getFullYear(), today.getMonth() - age, 1), age)
      const notice = write(monthly(date, age))
      publishNotice(notice, date)
      if (age % 9 === 0) revokeNotice(notice, daysAfter(date, 3))
    }
    published.forEach((row, index) => {
      publishNotice(write(row), daysAgo(published.length - index))
    })
    drafts.forEach(write)
  }
}
