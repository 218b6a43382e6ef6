import {home as api, type HomeBanner, type HomeCategory} from '@/api/home'
import type {ServicePost} from '@/api/publishInfo'
import {model, sendKeys, sendNothing, sendPayload} from './model'

/** The home feed's parts that other screens share, and the requests of the home tab. */
export const home = model({
  namespace: 'home',
  state: {
    /** The hot search words of the place. */
    keywords: [] as {keyword: string}[],
    category: [] as HomeCategory[],
    groupbuyCategory: [] as unknown[],
    banners: [] as HomeBanner[],
    groupBanners: [] as unknown[],
    nearPublishInfos: [] as ServicePost[],
    /** Every feed says no; where nobody serves, the feed of the default place shows. */
    nobanquet: false,
    nogroup: false,
  },
  effects: {
    gethomeInfo: sendKeys(api.index, {cityName: '', districtName: '', latitude: '', longitude: ''}),
    getNoticeOrder: sendNothing(api.notices),
    checkAndroidUpgrade: sendPayload(api.checkAndroidUpgrade),
  },
})
