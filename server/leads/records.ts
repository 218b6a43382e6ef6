import type {ListedLead} from '@/api/feastInfo'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import {newId, share, type World} from '../world'

/** Somebody's word that a family is about to hold a banquet. */
export interface KeptLead extends ListedLead {
  owner: Account
  createTime: string
  addr: string
  remark: string
}

/** In the order in which they came. */
export const leads = share((): KeptLead[] => [])

export const showLead = (lead: KeptLead): ListedLead => ({
  ...pick(lead, 'id', 'feastType', 'masterName', 'masterCellphone'),
  ...pick(lead, 'holdDate', 'createTime', 'addr', 'remark'),
})

export const addLead = (world: World, lead: Omit<KeptLead, 'id'>) =>
  void leads(world).push({id: newId(), ...lead})
