import {type AgentRepository, SupplierType, type Terms} from '@/api/suppliers'
import {DistributionWay} from '@/core/codes'
import {addDays, dayText, timeText} from '@/core/dates'
import {type Agent, agents} from '../agents/records'
import {daysAgo} from '../daysAgo'
import {factories} from '../factories/records'
import type {World} from '../world'
import {type KeptSupplier, newSupplier, relate, suppliers, warehouses} from './records'
import {noTerms} from './terms'

const {sent, pickedUp, delivered} = DistributionWay

const meetings: Partial<Terms>[] = [
  {distributionWay: sent},
  {
    distributionWay: delivered,
    poi: '云集中心市场',
    address: '云集街道云集大道66号',
    latitude: 26.8898,
    longitude: 112.6197,
  },
  {
    distributionWay: pickedUp,
    poi: '云集汽车站',
    address: '云集街道车站路2号',
    latitude: 26.8847,
    longitude: 112.6193,
  },
]

const remarks = ['', '整箱发货，随货附检验报告', '送货前一天电话联系', '']

/** Terms as they could be, from some day on; no two neighbours agree on the same. */
export const sampleTerms = (
  turn: number,
  agreed: Date,
  meeting = meetings[turn % meetings.length],
): Terms => ({
  ...noTerms,
  cityName: '衡阳市',
  districtName: '衡南县',
  ...meeting,
  payWay: turn % 4 === 3 ? 20 : 10,
  balanceDays: [30, 15, 45, 60, 7][turn % 5],
  // The next Monday, so that a period begins with a week.
  balanceStart: dayText(addDays(agreed, 8 - (agreed.getDay() || 7))),
  remark: remarks[turn % remarks.length],
})

type Store = [no: string, level: string, name: string, street: string, keeper: string]

const stores: Store[] = [
  ['CK001', '中心仓', '宴席物资仓库', '物流园3栋', '罗国平'],
  ['CK002', '冷链仓', '冻品仓库', '物流园5栋', '贺志军'],
  ['CK003', '乡镇仓', '三塘周转仓库', '三塘大道12号', '彭细妹'],
]

/** Goods that keep lie in a warehouse of the agent's own. */
function sampleWarehouses(world: World, agent: Agent, firstId: number): KeptSupplier {
  const own = stores.map(
    ([repositoryNo, repositoryLevelName, repositoryName, street], index): AgentRepository => ({
      id: firstId + index,
      repositoryNo,
      repositoryLevelName,
      repositoryName,
      address: agent.districtName + street,
      phone: `1380734053${index}`,
      note: index === 0 ? '桌椅、帐篷、餐具，出库前清点' : '',
    }),
  )
  warehouses(world).set(agent, own)
  const [agentRepository] = own
  return {
    ...newSupplier(agent, noTerms),
    supplierType: SupplierType.feast,
    repositoryId: agentRepository.id,
    agentRepository,
    factoryName: `${agent.districtName}宴席仓库`,
    shortName: '宴席仓库',
    factoryLegalPerson: '罗国平',
    factoryCellphone: agentRepository.phone,
    factoryAddress: agentRepository.address,
  }
}

type Neighbour = [shortName: string, trade: string, person: string, village: string]

const neighbours: Neighbour[] = [
  ['春生土鸡', '养殖户', '王春生', '云集街道大桥村'],
  ['金莲豆腐', '作坊', '蒋金莲', '云集街道新塘村'],
  ['老谭活鱼', '鱼塘', '谭四海', '车江街道塘冲村'],
  ['满秀剁椒', '作坊', '刘满秀', '云集街道向阳村'],
  ['爱国鲜肉', '肉铺', '周爱国', '云集中心市场6号'],
  ['小莲藕塘', '种植户', '夏小莲', '泉湖镇荷花村'],
  ['洪发米酒', '酒坊', '洪发根', '三塘镇甘泉村'],
  ['建华蔬菜', '菜地', '唐建华', '云集街道菜园村'],
  ['桂香糍粑', '作坊', '罗桂香', '茶市镇中和村'],
  ['红英腊味', '作坊', '尹红英', '花桥镇石塘村'],
  ['水根鸭棚', '养殖户', '贺水根', '车江街道河口村'],
  ['四妹米粉', '米粉店', '彭四妹', '云集街道学府路3号'],
  ['国庆冰块', '冷饮店', '邓国庆', '车江街道车江正街35号'],
  ['长生蜂蜜', '蜂场', '廖长生', '宝盖镇云峰村'],
  ['顺发液化气', '供应点', '曾顺发', '云集街道车站路20号'],
  ['喜来鞭炮', '门市部', '欧喜来', '三塘镇三塘大道19号'],
  ['玉兰鲜花', '花店', '陈玉兰', '云集街道和美路8号'],
]

/** Small suppliers nearby are not on the platform; the agent has entered them himself. */
const enter = (
  agent: Agent,
  [shortName, trade, person, village]: Neighbour,
  turn: number,
  since = daysAgo(30 + turn * 9),
): KeptSupplier => ({
  ...newSupplier(agent, {
    ...sampleTerms(turn, since, meetings[1 + (turn % 2)]),
    payWay: 10,
    remark: '',
  }),
  createTime: timeText(since),
  factoryName: shortName + trade,
  shortName,
  factoryLegalPerson: person,
  factoryCellphone: `138073406${String(turn).padStart(2, '0')}`,
  factoryAddress: `衡南县${village}`,
  agentRemark: turn % 3 === 0 ? '现款现货，当天送到' : '',
})

/** How many of the platform's suppliers every agent knows; the others are still to be found. */
const known = 13

/** Each agent buys from the platform's suppliers, from his warehouse and from people nearby. */
export function sampleSuppliers(world: World) {
  agents(world).forEach((agent, place) => {
    const related = factories(world)
      .slice(0, known)
      .map((factory, turn) => {
        const since = daysAgo(420 - turn * 4)
        const terms = sampleTerms(turn + place, since)
        return {...relate(agent, factory, terms), createTime: timeText(since)}
      })
    const entered = neighbours
      .slice(0, place === 0 ? undefined : 3)
      .map((neighbour, turn) => enter(agent, neighbour, turn))
    const kept = [...related, sampleWarehouses(world, agent, 5501 + place * 10), ...entered]
    for (const supplier of kept) {
      suppliers(world).push({...supplier, id: 5201 + suppliers(world).length})
    }
  })
}
