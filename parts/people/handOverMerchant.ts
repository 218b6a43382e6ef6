import type {LoginReply} from '@/api/auth'
import {RNOldappInterface} from '@/core/device/RNOldappInterface'
import {settings} from '@/core/settings'

/** Lets the older native part act as the merchant that the account is, if it is one. */
export function handOverMerchant({otherLoginRes}: Pick<LoginReply, 'otherLoginRes'>) {
  if (otherLoginRes?.mcUserStatus !== 1) return
  RNOldappInterface.merchantSave(JSON.stringify(otherLoginRes.mcUser))
  RNOldappInterface.saveSession({
    JSESSIONID: otherLoginRes.mcCookie ?? '',
    url: `${settings.partnerWeb.merchant}/mc/1/user/login.json`,
  })
}
