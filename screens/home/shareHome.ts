import {storedImage} from '@/components/remoteImages'
import {shareCard} from '@/core/device/wechat'
import {choose} from '@/core/dialogs'
import {ownMerchantId} from '@/models/ownMerchantId'

const slogan = '筵络通宴席一站式采购平台'

/** Sends the home page to a WeChat chat; a merchant's card leads the friend to the merchant. */
export async function shareHome() {
  const merchantId = ownMerchantId()
  const query = merchantId === undefined ? '' : `?merchantId=${merchantId}`
  if (!(await choose('分享到微信', ['微信好友']))) return
  await shareCard({
    title: slogan,
    description: slogan,
    thumbImageUrl: storedImage('feast/banquet_share.png').uri,
    path: `pages/home/index${query}`,
  })
}
