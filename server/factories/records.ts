import type {FactoryProduct, RegisteredSupplier} from '@/api/agentSupplier'
import type {FactoryUser} from '@/api/auth'
import type {Account} from '../accounts/records'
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
export interface KeptProduct extends FactoryProduct {
  factory: Factory
}

export const factoryProducts = share((): KeptProduct[] => [])
