import {MerchantRank} from '@/core/codes'
import {useModel} from '@/models/store'

/** The user's store. A platinum one buys for itself, at prices of its own. */
export function useStore() {
  const store = useModel('user', ({otherLoginRes}) => otherLoginRes.mcUser)
  return {store, isPlatinum: Number(store?.merchantRank) === MerchantRank.platinum}
}
