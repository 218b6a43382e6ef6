import {payWayMap, type Terms} from '@/api/suppliers'
import {DistributionWay, distributionWayMap, hasMeetingPlace} from '@/core/codes'
import {parseDate} from '@/core/dates'
import {pick} from '../pick'
import {need, numberOf, refuse, siteOf, textOf, type Wire} from '../requests'

/** What two sides have agreed on before anybody has said anything. */
export const noTerms: Terms = {
  payWay: 10,
  balanceDays: 30,
  balanceStart: '',
  distributionWay: DistributionWay.sent,
  poi: '',
  latitude: 0,
  longitude: 0,
  cityName: '',
  districtName: '',
  address: '',
  remark: '',
}

/** The terms of a form but for their first day, which not every form sends, and the remark. */
export function readTerms(
  form: Wire<Omit<Terms, 'balanceStart' | 'remark'>>,
): Omit<Terms, 'balanceStart' | 'remark'> {
  const [payWay, distributionWay] = [numberOf(form, 'payWay'), numberOf(form, 'distributionWay')]
  const balanceDays = numberOf(form, 'balanceDays')
  if (!payWayMap[payWay]) throw refuse('付款方式不正确')
  if (!distributionWayMap[distributionWay]) throw refuse('收货方式不正确')
  if (!Number.isInteger(balanceDays) || balanceDays < 1) throw refuse('结算周期不正确')
  if (hasMeetingPlace(distributionWay)) {
    siteOf(form, '请选择小区/村')
    need(form, 'address')
  }
  return {
    payWay,
    balanceDays,
    distributionWay,
    address: textOf(form, 'address'),
    poi: textOf(form, 'poi'),
    latitude: Number(textOf(form, 'latitude')) || 0,
    longitude: Number(textOf(form, 'longitude')) || 0,
    cityName: textOf(form, 'cityName'),
    districtName: textOf(form, 'districtName'),
  }
}

export function readStart(form: Wire<Pick<Terms, 'balanceStart'>>): string {
  const day = need(form, 'balanceStart')
  if (!parseDate(day)) throw refuse('结算开始日期不正确')
  return day
}

export const readAllTerms = (form: Wire<Terms>): Terms => ({
  ...readTerms(form),
  balanceStart: readStart(form),
  remark: textOf(form, 'remark'),
})

/** The terms alone, out of a record that holds more. */
export const termsOf = (record: Terms): Terms =>
  pick(record, ...(Object.keys(noTerms) as (keyof Terms)[]))

const wordings: [label: string, value: (terms: Terms) => string | undefined][] = [
  ['付款方式', ({payWay}) => payWayMap[payWay]],
  ['结算天数', ({balanceDays}) => `${balanceDays}天`],
  ['收货方式', ({distributionWay}) => distributionWayMap[distributionWay]],
  [
    '约定地址',
    ({distributionWay, address}) => (hasMeetingPlace(distributionWay) ? address : undefined),
  ],
]

/** What new terms would change, for who has to decide on them. */
export function describeChange(now: Terms, wanted: Terms): string {
  const changes = wordings.flatMap(([label, valueOf]) => {
    const [before, after] = [valueOf(now) ?? '无', valueOf(wanted)]
    return after === undefined || after === before ? [] : `${label}由“${before}”改为“${after}”`
  })
  return changes.join('；') || '约定内容不变'
}
