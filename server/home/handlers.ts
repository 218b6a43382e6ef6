import {home as api, type HomeBanner, type HomeFeed} from '@/api/home'
import {isServed} from '../agents/records'
import {cooksNear, showCook} from '../cooks/records'
import {categories, combosAt} from '../goods/records'
import {pick} from '../pick'
import {postsNear} from '../posts/records'
import {cookbooks, cookMenus, showMenu, showRecipe} from '../recipes/records'
import {numberOf, pageOf, placeOf, pointOf} from '../requests'
import {type Handler, open} from '../service'
import {builds} from './records'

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

export const homeHandlers: Handler[] = [
  open(api.index, (ask, {world}) => {
    const point = pointOf(ask)
    if (!isServed(world, placeOf(ask))) return nothing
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
      comboList: combosAt(world, ask).slice(0, 3),
      cookbooks: cookbooks(world).slice(0, 4).map(showRecipe),
      cookMenus: cookMenus(world).slice(0, 3).map(showMenu),
      nearCooks: cooksNear(world, point).slice(0, 4).map(showCook),
      nearPublishInfos: postsNear(world, ask).slice(0, 4),
    }
  }),
  open(api.comboList, (ask, {world}) => pageOf(combosAt(world, ask), ask)),
  open(api.notices, () => ({
    noticeOrderList: ['周**', '李**', '王**', '谢**', '陈**'].map(realName => ({realName})),
    seconds: 8,
  })),
  open(api.checkAndroidUpgrade, (ask, {world}) => {
    const installed = numberOf(ask, 'versionNo')
    const newest = builds(world).at(-1)
    if (!newest || newest.versionNo <= installed) return null
    return pick(newest, 'versionNo', 'forceUpdate', 'description', 'url')
  }),
]
