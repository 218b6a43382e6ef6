import type {World} from '../world'
import {agents} from './records'

const batchDescription = [
  '1. 宴席请至少提前三天下单，订单由平台审核，审核结果会在“预购订单”中显示。',
  '2. 审核通过后支付定金，余款在物资送达后结清。',
  '3. 冷冻食品在宴席前一天送达，请准备好冰柜；需要冰柜或帐篷可以在订单备注中说明。',
  '4. 未拆封的烟、酒、糖可以在宴席后三天内退回，按实际使用数量结算。',
  '5. 请当面清点物资并签收，如有缺损请立即联系服务站。',
].join('\n')

const rows = [
  ['衡南县', '云集街道云集大道88号', '0734-8550610'],
  ['蒸湘区', '红湘街道解放大道16号', '0734-8160610'],
]

export function sampleAgents(world: World) {
  agents(world).push(
    ...rows.map(([districtName, street, serviceTel], index) => ({
      id: 41 + index,
      agentName: `${districtName}服务中心`,
      cityName: '衡阳市',
      districtName,
      address: districtName + street,
      serviceTel,
      batchDescription,
    })),
  )
}
