import type {Amount, PricedUnit} from '@/api/feastProducts'
import {isAmount, isShare} from '@/core/money'

export const isPrice = (value: Amount) => isAmount(String(value))

type PriceField = 'originPrice' | 'price' | 'buyingPrice'

/**
 * Gives one unit a price as it was typed. The others follow in the ratio of their sizes; a unit
 * without a size tells nothing about them.
 */
export function setUnitPrice(
  units: PricedUnit[],
  index: number,
  field: PriceField,
  typed: Amount,
): PricedUnit[] {
  const {convertRate: own} = units[index]
  const [value, size] = [Number(typed), Number(own)]
  // Which is taken first decides about the last cent.
  const shareOf = (other: number) =>
    field === 'originPrice' ? (value * other) / size : (value / size) * other
  return units.map((unit, position) => {
    if (position === index) return {...unit, [field]: typed}
    return size === 0 ? unit : {...unit, [field]: shareOf(Number(unit.convertRate)).toFixed(2)}
  })
}

/** What is left of a price, as a fraction of it; undefined while there is no price. */
function marginOf(price: Amount, cost: Amount): string | undefined {
  if (Number(price) === 0) return undefined
  return (1 - Number(cost) / Number(price)).toFixed(4)
}

/** The agent's margin that follows from the prices of the first unit. */
export const gpmRateOf = ([first]: PricedUnit[]) =>
  first && marginOf(first.price, first.buyingPrice)

/**
 * The margin at which a unit costs the stores this price; undefined if stores can't have that
 * margin.
 */
export function merchantRateOf({price}: PricedUnit, merchantPrice: Amount): number | undefined {
  const rate = Number(marginOf(price, merchantPrice))
  return isShare(rate) ? rate : undefined
}

/** Prices up to 1 have one decimal. */
const roundPrice = (price: number) => price.toFixed(price > 1 ? 2 : 1)

/** Feast prices, or buying prices, that leave the agent his margin. */
export const followMargin = (
  units: PricedUnit[],
  gpmRate: number,
  field: 'price' | 'buyingPrice',
): PricedUnit[] =>
  units.map(unit => {
    const rest = 1 - gpmRate
    const price = field === 'price' ? Number(unit.buyingPrice) / rest : Number(unit.price) * rest
    return {...unit, [field]: roundPrice(price)}
  })

/** 0.2 as 20.00%. */
export const percent = (rate: Amount) => `${(Number(rate) * 100).toFixed(2)}%`
