import {useState} from 'react'
import type {PickedPlace} from '@/api/addr'
import {PayWay, type Terms} from '@/api/suppliers'
import {DistributionWay, hasMeetingPlace} from '@/core/codes'

const newTerms: Terms = {
  payWay: PayWay.cash,
  balanceDays: 30,
  balanceStart: '',
  distributionWay: DistributionWay.delivered,
  poi: '',
  latitude: 0,
  longitude: 0,
  cityName: '',
  districtName: '',
  address: '',
  remark: '',
}

/** The terms out of a record that holds more; what it lacks is as in a new form. */
function termsOf(record: Partial<Terms>): Terms {
  const names = Object.keys(newTerms) as (keyof Terms)[]
  return Object.fromEntries(
    names.map(name => [name, record[name] ?? newTerms[name]]),
  ) as unknown as Terms
}

/** The terms in a form: new ones, or those in force with the place that belongs to them. */
export function useTerms(inForce?: Partial<Terms>) {
  const [terms, setTerms] = useState(() => termsOf(inForce ?? {}))
  const [hasPlace, setHasPlace] = useState(Boolean(inForce?.latitude))
  const edit = (change: Partial<Terms>) => setTerms(now => ({...now, ...change}))
  return {
    terms,
    edit,
    hasPlace,
    pickPlace({latitude, longitude, poi, addr, cityName = '', districtName = ''}: PickedPlace) {
      edit({latitude, longitude, poi, cityName, districtName, address: addr})
      setHasPlace(true)
    },
    /** What the user still has to do before the terms can be sent, with their first day or not. */
    missing(withStart = true): string | undefined {
      if (hasMeetingPlace(terms.distributionWay)) {
        if (!hasPlace) return '请选择小区/村'
        if (!terms.address) return '请输入地址'
      }
      return terms.balanceStart || !withStart ? undefined : '请输入结算开始日期'
    },
  }
}

export type TermsForm = ReturnType<typeof useTerms>
