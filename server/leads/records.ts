import type {FeastLead} from '@/api/feastInfo'
import type {Account} from '../accounts/records'
import {share} from '../world'

/** Somebody's word that a family is about to hold a banquet. */
export interface KeptLead extends Pick<FeastLead, 'feastType' | 'masterName' | 'masterCellphone'> {
  owner: Account
  holdDate: string
  addr: string
  remark: string
}

export const leads = share((): KeptLead[] => [])
