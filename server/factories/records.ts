import type {FactoryUser} from '@/api/auth'
import type {Id} from '@/api/common'
import type {PriceTiers, SuppliedProduct} from '@/api/factoryProducts'
import type {FactoryProduct, RegisteredSupplier} from '@/api/suppliers'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import {share} from '../world'

/** A supplier of the platform's goods. */
export interface Factory extends RegisteredSupplier {
  /** What products call it. */
  shortName: string
}

export interface FactoryWorker extends Omit<FactoryUser, 'factory'> {
  account: Account
  factory: Factory
}

export const factories = share((): Factory[] => [])

export const factoryWorkers = share((): FactoryWorker[] => [])

/** What a factory sells to agents. */
export interface KeptProduct
  extends Omit<SuppliedProduct, keyof PriceTiers>,
    PriceTiers<number | null>,
    Pick<FactoryProduct, 'priceOperateLogs'> {
  factory: Factory
  categoryId: Id
}

export const factoryProducts = share((): KeptProduct[] => [])

export const showFactoryProduct = (product: KeptProduct): SuppliedProduct & FactoryProduct => ({
  ...pick(product, 'id', 'categoryId', 'name', 'specification', 'imgs', 'units', 'status'),
  ...pick(product, 'startBatchUnit', 'startBatchUnitName', 'updateTime', 'priceOperateLogs'),
  ...pick(product, 'minValue', 'minBatchPrice', 'middleValue', 'middleBatchPrice'),
  ...pick(product, 'maxValue', 'maxBatchPrice'),
})

/** What one unit costs who buys so many of them. Below the first tier its price holds, too. */
export function priceFor(product: KeptProduct, count: number): number | null {
  const {minBatchPrice, middleValue, middleBatchPrice, maxValue, maxBatchPrice} = product
  if (maxValue && maxBatchPrice && count >= maxValue) return maxBatchPrice
  if (middleValue && middleBatchPrice && count >= middleValue) return middleBatchPrice
  return minBatchPrice
}
