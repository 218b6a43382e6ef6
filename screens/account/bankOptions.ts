import banks from './banks.json'
import regions from './regions.json'

export const AccountTypeOptions = [
  {label: '个人账户', value: '0'},
  {label: '公司账户', value: '1'},
]

/** Every bank under the code that the server knows it by. */
export const BankOptions = Object.entries(banks).map(([value, label]) => ({label, value}))

const named = (name: string) => ({label: name, value: name})

/** The provinces, each with its cities. */
export const RegionOptions = Object.entries(regions).map(([province, cities]) => ({
  ...named(province),
  children: cities.map(named),
}))
