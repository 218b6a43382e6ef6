import type {PriceTiers} from '@/api/factoryProducts'

/** The three price steps from low to high, by the names of their fields. */
export const tierFields = [
  ['minValue', 'minBatchPrice'],
  ['middleValue', 'middleBatchPrice'],
  ['maxValue', 'maxBatchPrice'],
] as const

/** From how many units on which price counts. */
export const tiersOf = (product: PriceTiers) =>
  tierFields.map(([count, price]) => ({count: product[count], price: product[price]}))
