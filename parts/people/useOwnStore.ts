import {MerchantRank} from '@/core/codes'
import {useModel} from '@/models/store'

/** The user's store. A platinum one orders for itself, at prices of its own, and never for hosts. */
export function useOwnStore() {
  const store = useModel('user', ({otherLoginRes}) => otherLoginRes.mcUser)
  // The rank comes as a number or as a text.
  return {store, isPlatinum: Number(store?.merchantRank) === MerchantRank.platinum}
}
