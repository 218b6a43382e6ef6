import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {stateOf} from '@/models/store'
import {shopCard} from './shopCard'

/** Sends the shop to a WeChat chat; `keyword` is what stands in the search box. */
export async function shareShop(keyword: string) {
  const {mcUserStatus, mcUser} = stateOf('user').otherLoginRes
  const merchantId = mcUserStatus === 1 ? mcUser?.merchantId : undefined
  const card = shopCard(keyword, stateOf('home').banners, merchantId)
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard(card)
}
