import type {FactoryUser} from '@/api/auth'
import type {Account} from '../accounts/records'
import {share} from '../world'

export type Factory = FactoryUser['factory']

export interface FactoryWorker extends FactoryUser {
  account: Account
}

export const factories = share((): Factory[] => [])

export const factoryWorkers = share((): FactoryWorker[] => [])
