import {home as api, type HomeBanner, type HomeFeed, type Upgrade} from '@/api/home'
import {merchant} from '@/api/merchant'
import {categories} from './catalogue'
import {showRecipe} from './cookbooks'
import {showMenu} from './cookMenus'
import {cooksNear, showCook} from './cooks'
import type {DeskSection} from './desk'
import {offeredAt} from './feast'
import {postsNear} from './publishInfo'
import {type Handler, numberOf, open, pageOf, pointOf} from './service'
import {storesNear} from './stores'

/** A published build of the Android app. */
export interface Build extends Upgrade {
  versionNo: number
}

const keywords = ['鲈鱼', '扣肉', '血鸭', '谷酒', '喜糖', '丸子', '餐具'].map(keyword => ({
  keyword,
}))

const banners: HomeBanner[] = ['鲈鱼', '扣肉', '鸭', '寿桃', '酒'].map((keyword, index) => ({
  id: 901 + index,
  imgUrl: `/pictures/banner/${index}.jpg`,
  bannerType: 10,
  keyword,
  shareImgUrl: `/pictures/banner/${index}.jpg`,
  shareTitle: null,
}))

const served = 20
const notServed = 10

const nothing: HomeFeed = {
  feastBatchStatus: notServed,
  keywords: [],
  category: [],
  banners: [],
  comboList: [],
  cookbooks: [],
  cookMenus: [],
  nearCooks: [],
  nearPublishInfos: [],
  groupbuyProducts: [],
  groupbuyCategory: [],
  groupbuyBanners: [],
}

export const home: Handler[] = [
  open(api.index, (ask, {world}) => {
    const point = pointOf(ask)
    const offered = offeredAt(ask)
    if (!offered) return nothing
    return {
      ...nothing,
      feastBatchStatus: served,
      keywords,
      category: categories.map(({id, name, topic}) => ({
        id,
        name,
        url: `/pictures/category/${topic}-1.jpg`,
      })),
      banners,
      comboList: offered.combos.slice(0, 3),
      cookbooks: world.cookbooks.slice(0, 4).map(showRecipe),
      cookMenus: world.cookMenus.slice(0, 3).map(showMenu),
      nearCooks: cooksNear(world.cooks, point).slice(0, 4).map(showCook),
      nearPublishInfos: postsNear(world, ask).slice(0, 4),
    }
  }),
  open(api.comboList, ask => pageOf(offeredAt(ask)?.combos ?? [], ask)),
  open(merchant.getNearestVipMerchant, ask => storesNear(pointOf(ask), ask)),
  open(api.notices, () => ({
    noticeOrderList: ['周**', '李**', '王**', '谢**', '陈**'].map(realName => ({realName})),
    seconds: 8,
  })),
  open(api.checkAndroidUpgrade, ({versionNo}, {world: {newestBuild}}) => {
    const installed = numberOf(versionNo, 'versionNo')
    return newestBuild && newestBuild.versionNo > installed ? newestBuild : null
  }),
]

const next = {
  versionNo: 620,
  description: '1. 首页加载更快\n2. 修复已知问题',
  url: '/pages/download.html',
}

/** Until something is published, every phone has the newest build. */
export const releases: DeskSection = {
  title: '安卓新版本',
  items(world) {
    const publish = (forceUpdate: string) => () => void (world.newestBuild = {...next, forceUpdate})
    const withdraw = () => void (world.newestBuild = undefined)
    return world.newestBuild
      ? [{text: `${next.versionNo} 已发布`, actions: {撤回: withdraw}}]
      : [{text: `${next.versionNo} 待发布`, actions: {发布: publish('N'), 强制更新: publish('Y')}}]
  },
}
