import type {FactoryUser} from '@/api/auth'
import type {Id} from '@/api/common'
import type {Account} from '../accounts/records'
import {share} from '../world'

/** A supplier of the platform's goods. */
export interface Factory {
  id: Id
  factoryName: string
  /** What products call it. */
  shortName: string
  /** Who answers for it. */
  legalPerson: string
  cellphone: string
  address: string
}

export interface FactoryWorker extends Omit<FactoryUser, 'factory'> {
  account: Account
  factory: Factory
}

export const factories = share((): Factory[] => [])

export const factoryWorkers = share((): FactoryWorker[] => [])
