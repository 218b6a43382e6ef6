import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {ownMerchantId} from '@/models/ownMerchantId'
import {stateOf} from '@/models/store'
import {shopCard} from './shopCard'

/** Sends the shop to a WeChat chat; `keyword` is what stands in the search box. */
export async function shareShop(keyword: string) {
  const card = shopCard(keyword, stateOf('home').banners, ownMerchantId())
  if (!(await choose('分享', ['分享给微信好友']))) return
  await shareCard(card)
}
