import {ApplyType, SupplierApplyStatus} from '@/api/suppliers'
import {parseDate, timeText} from '@/core/dates'
import {type Agent, agents} from '../agents/records'
import {daysAfter, daysAgo} from '../daysAgo'
import {factories, type Factory} from '../factories/records'
import {newId, type World} from '../world'
import {proposeTerms, type SupplierApplication, supplierApplications} from './applications'
import {type KeptSupplier, relate, relationBetween, suppliers} from './records'
import {sampleTerms} from './samples'
import {describeChange, termsOf} from './terms'

type Centre = [district: string, latitude: number, longitude: number]

/** Service centres elsewhere, which buy from the platform's suppliers but serve no banquets yet. */
// prettier-ignore
const centres: Record<string, Centre[]> = {
  衡阳市: [['衡阳县', 26.9697, 112.3705], ['衡山县', 27.2301, 112.8682], ['衡东县', 27.0811, 112.9533], ['祁东县', 26.8001, 112.0903], ['耒阳市', 26.4225, 112.8598], ['常宁市', 26.4208, 112.3997]],
  株洲市: [['攸县', 27.0003, 113.3456], ['茶陵县', 26.7933, 113.5429], ['醴陵市', 27.6462, 113.4969], ['渌口区', 27.6991, 113.1436]],
  湘潭市: [['湘潭县', 27.7789, 112.9508], ['湘乡市', 27.7344, 112.5352], ['韶山市', 27.9151, 112.5266]],
  邵阳市: [['邵东市', 27.2589, 111.7443], ['新邵县', 27.3208, 111.4586], ['隆回县', 27.1139, 111.0324], ['洞口县', 27.0603, 110.5758], ['武冈市', 26.7269, 110.6318]],
  永州市: [['祁阳市', 26.5801, 111.8406], ['东安县', 26.3921, 111.3164], ['道县', 25.5268, 111.6001], ['宁远县', 25.5703, 111.9459]],
  郴州市: [['永兴县', 26.1271, 113.1167], ['资兴市', 25.9762, 113.2361], ['桂阳县', 25.7541, 112.7339], ['安仁县', 26.7093, 113.2694], ['嘉禾县', 25.5878, 112.3689]],
  长沙市: [['宁乡市', 28.2773, 112.5519], ['浏阳市', 28.1639, 113.6432], ['长沙县', 28.2462, 113.0813]],
  娄底市: [['双峰县', 27.4567, 112.1753], ['涟源市', 27.6925, 111.6644], ['新化县', 27.7267, 111.3274]],
}

/** Traders of the sample district; the map of a supplier opens on them. */
const traders: [name: string, street: string, latitude: number, longitude: number][] = [
  ['云集商贸行', '云集街道云集大道68号', 26.8895, 112.6188],
  ['清泉批发商行', '云集街道清泉路5号', 26.8888, 112.6191],
  ['车江供销社', '车江街道车江正街40号', 26.8524, 112.6437],
  ['向阳农资店', '云集街道向阳村18号', 26.8942, 112.6159],
  ['新塘批发部', '云集街道新塘村6号', 26.9019, 112.6092],
]

const heads = [
  '刘建军',
  '王美华',
  '谢小平',
  '曹志刚',
  '肖桂英',
  '易国强',
  '文秀兰',
  '龙海波',
  '石慧敏',
]

function addAgents(world: World) {
  const open = (
    cityName: string,
    [districtName, latitude, longitude]: Centre,
    agentName = `${districtName}服务中心`,
    street = `迎宾路${agents(world).length}号`,
  ) => {
    const turn = agents(world).length
    const serviceTel = `073486${10_000 + turn * 137}`
    agents(world).push({
      id: 41 + turn,
      agentName,
      cityName,
      districtName,
      latitude,
      longitude,
      address: districtName + street,
      serviceTel,
      chargePerson: heads[turn % heads.length],
      cellphone: `138073407${String(turn).padStart(2, '0')}`,
      batch: {...agents(world)[0].batch, id: 141 + turn, serviceTel, isValid: false},
    })
  }
  for (const [cityName, districts] of Object.entries(centres)) {
    for (const centre of districts) open(cityName, centre)
  }
  for (const [name, street, ...point] of traders) open('衡阳市', ['衡南县', ...point], name, street)
}

/** How a relation came about, or how its terms were changed later. */
const past = (
  {agent, createTime, ...relation}: KeptSupplier,
  factory: Factory,
  more: Pick<SupplierApplication, 'type' | 'status'> & Partial<SupplierApplication>,
): SupplierApplication => ({
  ...termsOf(relation),
  id: newId(),
  agent,
  factory,
  modifyesc: '',
  createTime,
  ...more,
})

function addPastApplications(world: World) {
  const {agentBinds, factoryBinds, agentChanges, factoryChanges} = ApplyType
  const {approved, rejected} = SupplierApplyStatus
  suppliers(world).forEach((relation, turn) => {
    const factory = factories(world).find(({id}) => id === relation.factoryId)
    if (!factory) return
    const isOdd = turn % 2 === 1
    const type = isOdd ? factoryBinds : agentBinds
    supplierApplications(world).push(past(relation, factory, {type, status: approved}))
    if (turn % 3 > 0) return
    const asked = daysAfter(parseDate(relation.createTime)!, 9)
    const wanted = sampleTerms(turn + 1, asked)
    supplierApplications(world).push(
      past(relation, factory, {
        ...wanted,
        type: isOdd ? agentChanges : factoryChanges,
        status: rejected,
        modifyesc: describeChange(relation, wanted),
        createTime: timeText(asked),
      }),
    )
  })
}

/** What waits for the sample agent, for the sample supplier and for those they have asked. */
function addOpenApplications(world: World) {
  const {agentBinds, factoryBinds, agentChanges, factoryChanges} = ApplyType
  const [firstAgent, ...others] = agents(world)
  const [firstFactory] = factories(world)
  const strangers = others.filter(agent => !relationBetween(world, agent, firstFactory))
  const open: [agent: Agent, factory: Factory, type: number][] = [
    [firstAgent, factories(world)[4], agentChanges],
    [firstAgent, factories(world)[16], agentBinds],
    [firstAgent, factories(world)[1], factoryChanges],
    [firstAgent, factories(world)[17], factoryBinds],
    [strangers[0], firstFactory, factoryBinds],
    [others[3], firstFactory, factoryChanges],
    [others[5], firstFactory, agentChanges],
    [strangers[1], firstFactory, agentBinds],
  ]
  open.forEach(([agent, factory, type], turn) => {
    const asked = daysAgo(open.length - turn)
    proposeTerms(world, {agent, factory}, type, sampleTerms(turn + 7, asked), asked)
  })
}

/** How many agents elsewhere buy from the sample supplier. */
const customers = 30

/** The platform's suppliers sell far beyond the districts that serve banquets. */
export function sampleTrade(world: World) {
  const served = agents(world).length
  addAgents(world)
  const [factory] = factories(world)
  for (const [turn, agent] of agents(world)
    .slice(served, served + customers)
    .entries()) {
    const since = daysAgo(190 + turn * 5)
    const relation = relate(agent, factory, sampleTerms(turn, since))
    suppliers(world).push({...relation, createTime: timeText(since)})
  }
  addPastApplications(world)
  supplierApplications(world).sort((a, b) => b.createTime.localeCompare(a.createTime))
  addOpenApplications(world)
}
