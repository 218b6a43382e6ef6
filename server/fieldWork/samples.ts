/*
 * Gives the first agent's team a history of field work: customers, applications for gold and
 * visits over the last weeks. It runs through the same functions that real requests use, so the
 * samples obey the same checks. Villages come first, then customers, applications and visits, each
 * from the oldest to the newest, because new records are put at the front of their lists.
 */
import {CheckStatus, OperateType} from '@/api/merchantManage'
import {type VisitPhoto, VisitPhotoType} from '@/api/visits'
import {agents, type AgentWorker, agentWorkers} from '../agents/records'
import {type Cook, cooks} from '../cooks/records'
import {daysAgo} from '../daysAgo'
import {type Store, stores} from '../stores/records'
import type {World} from '../world'
import {addCustomer, applyForGrade, decideGrade, isGold} from './records'
import {sampleVillages} from './villages'
import {begin, type Customer, finish} from './visits'

/**
 * Domain, path and file name join into one address, such as /pictures/cook/step-3.jpg. The file
 * name is encoded because store names contain Chinese characters.
 */
const photo = (folder: string, file: string, imgType: number): VisitPhoto => ({
  domain: '/pictures/',
  path: `${folder}/`,
  fileName: `${encodeURI(file)}.jpg`,
  imgType,
})

const storeReports = [
  '烟酒饮料补了三箱，褪色的海报换了新的。',
  '老板说下月有两家办喜酒，已留宴席价目表。',
  '货架第二层空着，约好周四送货时重新陈列。',
  '对账无误，客户希望多备些一次性桌布。',
  '新到的喜糖礼盒摆在收银台旁，老板说问的人多。',
  '店里冰柜结霜，帮忙联系了师傅周五来修。',
  '老板出门进货，和老板娘核对了上月的宴席分润。',
]

/** What stood on the shelf. */
const wares = ['liquor', 'tobacco', 'sweets', 'gift']

const cookReports = [
  '下月接了四场宴席，菜单已发给服务中心。',
  '试用了新的卤料包，觉得偏咸，已反馈。',
  '灶具和冰柜够用，愿意带徒弟一起接单。',
  '看了昨天席面的照片，摆盘有进步，客人没有剩菜。',
  '约好下周来服务中心领新厨师服。',
]

/**
 * The turn picks text and goods separately: turn 5 takes the sixth report and the picture
 * tobacco-5.
 */
const storeReport = ({merchantName, id}: Store, turn: number) => ({
  vistInfo: storeReports[turn % storeReports.length],
  imgs: [
    photo('store', `${merchantName}-${id}`, VisitPhotoType.store),
    photo('goods', `${wares[turn % wares.length]}-${turn}`, VisitPhotoType.display),
  ],
})

const cookReport = (_: Cook, turn: number) => ({
  vistInfo: cookReports[turn % cookReports.length],
  imgs: [photo('cook', `step-${turn}`, VisitPhotoType.scene)],
})

/** Half an hour at a customer's, so many days ago. */
function visit(world: World, worker: AgentWorker, customer: Customer, days: number) {
  const {latitude, longitude, address} = customer
  // Zero days means that the visit ends right now. The beginning is always half an hour before the
  // end.
  const end = days > 0 ? daysAgo(days) : new Date()
  begin(world, worker, customer, new Date(end.getTime() - 30 * 60_000))
  // Only stores have a merchantName, so its presence tells the two kinds of customer apart and
  // narrows the type for each report.
  const report =
    'merchantName' in customer ? storeReport(customer, days) : cookReport(customer, days)
  // Reports the customer's own coordinates, as if the worker stood at the door.
  finish(world, worker, customer, {latitude, longitude, adress: address, ...report}, end)
}

/** The first are about stores that were refused. */
const wishes: [days: number, remark: string, refusal?: string][] = [
  [46, '每月稳定接三场以上宴席，有冰柜和仓库。', '距离最近的金牌店不足三公里，暂不升级。'],
  [31, '位置在村口，停车方便，老板积极。', '门店面积不够，请先扩建仓库。'],
  [5, '村里没有宴席服务点，群众要跑十几里。'],
  [3, '老板娘做过流水席，熟悉办酒流程。'],
  [1, '已按金牌店标准换了门头和货架。'],
]

/** Nobody looks after every fourth store. */
const salesmen = ['何志强', '廖晓燕', '', '唐海军']

export function sampleFieldWork(world: World) {
  sampleVillages(world)
  const [agent] = agents(world)
  const team = agentWorkers(world).filter(worker => worker.agent === agent)
  const salesman = team.find(({username}) => username === '何志强')!
  // Gold stores are left out, because an application to go up would be refused for them.
  const small = stores(world).filter(store => !isGold(store))

  // The last ones are still to be won.
  small.slice(0, -4).forEach((store, index, all) => {
    // The first store was added longest ago and the last one three days ago, three days apart.
    const customer = addCustomer(world, salesman, store, daysAgo(3 * (all.length - index)))
    customer.worker = team.find(({username}) => username === salesmen[index % salesmen.length])
  })

  wishes.forEach(([days, remark, refusal], index) => {
    // Takes the stores at 1, 4, 7, 10 and 13, so at least fourteen are needed. As they are all
    // different, no waiting application blocks the next.
    const application = applyForGrade(world, salesman, small[3 * index + 1], {
      operateType: OperateType.up,
      remark,
      now: daysAgo(days),
    })
    // Only wishes with a refusal are decided; the rest stay in audit for a manager to handle.
    if (refusal) decideGrade(application, CheckStatus.rejected, refusal)
  })

  const customers: Customer[] = [...small.slice(0, 12), ...cooks(world).slice(0, 8)]
  for (let days = 24; days > 0; days -= 1) {
    // Steps of 7 through twenty customers reach all of them before one repeats: day 24 and day 4
    // both visit the one at 8.
    const customer = customers[(days * 7) % customers.length]
    // Every third day goes to the third member of the team, the other days to the second.
    visit(world, team[days % 3 ? 1 : 2], customer, days)
  }
  // The loop stops at yesterday, so these two are the visits of today.
  visit(world, salesman, small[1], 0)
  visit(world, salesman, cooks(world)[1], 0)
}
