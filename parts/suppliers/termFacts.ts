import type {Terms} from '@/api/suppliers'
import type {FactLine} from '@/components/Facts'
import {color} from '@/components/theme'
import {distributionWayMap, hasMeetingPlace} from '@/core/codes'

/** What lists show of the terms between an agent and a supplier. */
export function termFacts(terms: Terms): [period: FactLine, way: FactLine, ...place: FactLine[]] {
  const {balanceDays, balanceStart, distributionWay, address} = terms
  return [
    [
      ['结算天数：', `${balanceDays}天`, color.ok],
      ['开始结算：', balanceStart, color.ok],
    ],
    ['提货方式：', distributionWayMap[distributionWay], color.ok],
    ...(hasMeetingPlace(distributionWay) ? ([['对接地址：', address, color.ok]] as const) : []),
  ]
}
