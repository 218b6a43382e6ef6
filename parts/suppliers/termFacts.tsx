import type {ReactNode} from 'react'
import {StyleSheet, Text} from 'react-native'
import type {Terms} from '@/api/suppliers'
import type {Fact} from '@/components/Facts'
import {color} from '@/components/theme'
import {distributionWayMap, hasMeetingPlace} from '@/core/codes'

/** A value that both sides have agreed on. */
export const agreed = (...value: ReactNode[]) => <Text style={styles.value}>{value}</Text>

/** What lists show of the terms between an agent and a supplier; `more` stands before the place. */
export function termFacts(terms: Terms, more: Fact[] = []): Fact[] {
  const {balanceDays, balanceStart, distributionWay, address} = terms
  const start = <Text style={styles.label}>{'    开始结算：'}</Text>
  const facts: Fact[] = [
    ['结算天数：', agreed(`${balanceDays}天`, start, balanceStart)],
    ['提货方式：', agreed(distributionWayMap[distributionWay])],
    ...more,
  ]
  return hasMeetingPlace(distributionWay) ? [...facts, ['对接地址：', agreed(address)]] : facts
}

const styles = StyleSheet.create({
  value: {color: color.ok},
  label: {color: color.soft},
})
