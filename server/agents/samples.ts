import {openAccount} from '../accounts/records'
import {samplePhones} from '../accounts/samples'
import type {World} from '../world'
import {agents, agentWorkers} from './records'

const batchDescription = [
  '1. 宴席请至少提前三天下单，订单由平台审核，审核结果会在“我的”的“草稿单”中显示。',
  '2. 审核通过后支付定金，余款在物资送达后结清。',
  '3. 冷冻食品在宴席前一天送达，请准备好冰柜；需要冰柜或帐篷可以在订单备注中说明。',
  '4. 未拆封的烟、酒、糖可以在宴席后三天内退回，按实际使用数量结算。',
  '5. 请当面清点物资并签收，如有缺损请立即联系服务站。',
].join('\n')

type Centre = [
  district: string,
  street: string,
  serviceTel: string,
  head: string,
  phone: string,
  latitude: number,
  longitude: number,
]

// prettier-ignore
const centres: Centre[] = [
  ['衡南县', '云集街道云集大道88号', '07348550610', '陈建国', samplePhones.代理商, 26.889, 112.6185],
  ['蒸湘区', '红湘街道解放大道16号', '07348160610', '谭明辉', samplePhones.多重身份, 26.9053, 112.5681],
]

const levels: Record<number, string> = {1: '总经理', 2: '经理', 3: '业务员', 8: '配送主管'}

type Row = [centre: number, username: string, cellphone: string, level: number]

const workers: Row[] = [
  [0, '陈建国', samplePhones.代理商, 1],
  [0, '何志强', samplePhones.业务员, 3],
  [0, '廖晓燕', '13807340403', 2],
  [0, '唐海军', '13807340404', 8],
  [1, '谭明辉', samplePhones.多重身份, 1],
  [1, '邹丽', '13807340406', 3],
]

export function sampleAgents(world: World) {
  centres.forEach(([districtName, street, serviceTel, chargePerson, ...more], index) => {
    const [cellphone, latitude, longitude] = more
    agents(world).push({
      id: 41 + index,
      agentName: `${districtName}服务中心`,
      cityName: '衡阳市',
      districtName,
      address: districtName + street,
      serviceTel,
      chargePerson,
      cellphone,
      latitude,
      longitude,
      batch: {
        id: 141 + index,
        batchName: `${districtName}宴席模板`,
        serviceTel,
        starterAmount: 30,
        depositRate: 20,
        batchDescription,
        isValid: true,
      },
    })
  })
  workers.forEach(([centre, username, cellphone, level], index) =>
    agentWorkers(world).push({
      userId: 401 + index,
      username,
      cellphone,
      account: openAccount(world, cellphone, {nickName: username}),
      agent: agents(world)[centre],
      userLevel: {id: level, name: levels[level]},
    }),
  )
}
