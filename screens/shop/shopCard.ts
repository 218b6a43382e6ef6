import type {Id} from '@/api/common'
import type {HomeBanner} from '@/api/home'
import {remoteImage} from '@/components/remoteImages'

/**
 * The card that leads a WeChat friend to the shop. It names the sharer's store, if there is one,
 * and the home banner that stands for the keyword, if it is one's exactly.
 */
export function shopCard(keyword: string, banners: HomeBanner[], merchantId?: Id) {
  const banner = keyword ? banners.find(candidate => candidate.keyword === keyword) : undefined
  const query = [
    merchantId !== undefined && `merchantId=${merchantId}`,
    banner && `bannerId=${banner.id}`,
  ].filter(Boolean)
  const title = banner?.shareTitle || '宴席一站式采购平台'
  return {
    title,
    description: title,
    thumbImageUrl: banner?.shareImgUrl || remoteImage('banquet_share.png').uri,
    path: `pages/home/index${query.length ? `?${query.join('&')}` : ''}`,
  }
}
