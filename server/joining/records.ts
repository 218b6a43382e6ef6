import type {Account} from '../accounts/records'
import {share} from '../world'

/** Somebody's wish to become a partner, until the platform has decided. */
export interface JoiningApplication {
  role: 'merchant' | 'agent' | 'factory'
  applicant: Account
  /** Who he will be. */
  name: string
  cellphone: string
  approve: () => void
}

export const joiningApplications = share((): JoiningApplication[] => [])
