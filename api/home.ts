import type {PageAsk} from '@/core/reply'
import type {Combo} from './combo'
import type {Id, PlaceAsk, PointAsk} from './common'
import {type CookBook, cookBookLists} from './cookbook'
import type {CookMenu} from './cookmenu'
import {get, post} from './operation'
import type {ServicePost} from './publishInfo'

export interface HomeBanner {
  id: Id
  imgUrl: string
  /** 10: a tap searches the banquet goods for `keyword`. */
  bannerType: number
  keyword: string
  shareImgUrl?: string | null
  shareTitle?: string | null
}

export interface HomeCategory {
  id: Id
  name: string
  /** The icon's address. */
  url: string
}

export interface NearCook {
  id: Id
  userId: Id
  realName: string
  profile: string | null
  profileImgUrl: string
}

export interface HomeFeed {
  /** 10: nobody serves the place. */
  feastBatchStatus: number
  keywords: {keyword: string}[]
  category: HomeCategory[]
  banners: HomeBanner[]
  comboList: Combo[]
  cookbooks: CookBook[]
  cookMenus: CookMenu[]
  nearCooks: NearCook[]
  nearPublishInfos: ServicePost[]
  groupbuyProducts: unknown[]
  groupbuyCategory: unknown[]
  groupbuyBanners: unknown[]
}

export interface OrderNotices {
  noticeOrderList: {realName: string}[]
  /** How many rounds of notices pass before the app asks again. */
  seconds: number
}

export interface Upgrade {
  /** "Y": the user can't decline. */
  forceUpdate: string
  description: string
  url: string
}

export const home = {
  index: post<PlaceAsk & PointAsk, HomeFeed>('/home/index/v2', {
    keywords: [],
    category: [],
    banners: [],
    comboList: [{items: []}],
    cookbooks: [cookBookLists],
    cookMenus: [{imgs: []}],
    nearCooks: [],
    nearPublishInfos: [],
    groupbuyProducts: [],
    groupbuyCategory: [],
    groupbuyBanners: [],
  }),
  comboList: post<PlaceAsk & PageAsk, {list: Combo[]}>('/home/comboList', {list: [{items: []}]}),
  notices: get<void, OrderNotices>('/notice/list', {noticeOrderList: []}),
  /** Null while there is no newer build. */
  checkAndroidUpgrade: get<{versionNo: string}, Upgrade | null>('/android/checkUpgrade'),
}
