import type {PointAsk} from '@/api/common'
import {postStatus, type ServicePost, type ServicePostCategory} from '@/api/publishInfo'
import {distance} from '@/core/geo'
import type {Account} from '../accounts/records'
import {agentFor} from '../agents/records'
import {pick} from '../pick'
import {find, pointOf, type Wire} from '../requests'
import {share, type World} from '../world'

type Derived =
  | 'categoryName'
  | 'parentCategoryId'
  | 'parentCategoryName'
  | 'userId'
  | 'nickName'
  | 'wechatAvastar'
  | 'agentServiceTel'

/** A post as the platform keeps it; what follows from its writer and category is added on reading. */
export interface Post extends Omit<ServicePost, Derived> {
  writer: Account
}

/** The newest first. */
export const posts = share((): Post[] => [])

export const postCategories = [
  {
    id: 1,
    name: '场地设备',
    subCategoryList: [
      {id: 11, name: '帐篷桌椅'},
      {id: 12, name: '宴会场地'},
      {id: 13, name: '灯光音响'},
    ],
  },
  {
    id: 2,
    name: '演艺礼仪',
    subCategoryList: [
      {id: 21, name: '乐队演出'},
      {id: 22, name: '主持司仪'},
    ],
  },
  {
    id: 3,
    name: '摄影摄像',
    subCategoryList: [
      {id: 31, name: '婚礼跟拍'},
      {id: 32, name: '全家福'},
    ],
  },
  {
    id: 4,
    name: '车辆运输',
    subCategoryList: [
      {id: 41, name: '婚车租赁'},
      {id: 42, name: '宾客接送'},
    ],
  },
] satisfies ServicePostCategory[]

export const subCategories = postCategories.flatMap(({subCategoryList, ...parent}) =>
  subCategoryList.map(category => ({...category, parent})),
)

/** A post as a client gets it; how to reach its writer is for the writer alone. */
export function showPost(world: World, post: Post, reader?: Account): ServicePost {
  const {writer} = post
  const category = find(subCategories, post.categoryId, '分类')
  return {
    ...pick(post, 'id', 'title', 'description', 'imgUrl', 'categoryId'),
    ...pick(post, 'price', 'priceEnd', 'unitName', 'linkMan', 'mobile', 'idcardNo'),
    ...pick(post, 'address', 'cityName', 'districtName', 'latitude', 'longitude'),
    ...pick(post, 'status', 'deleteFlag', 'sysDeleteFlag'),
    ...(reader !== writer && {linkMan: '', mobile: '', idcardNo: ''}),
    categoryName: category.name,
    parentCategoryId: category.parent.id,
    parentCategoryName: category.parent.name,
    userId: writer.id,
    nickName: writer.nickName,
    wechatAvastar: writer.wechatAvastar,
    agentServiceTel: agentFor(world, post).serviceTel,
  }
}

export const isDeleted = ({deleteFlag, sysDeleteFlag}: Post) =>
  deleteFlag === 1 || sysDeleteFlag === 1

/** How far a service reaches, in metres. */
const reach = 60_000

/** What everybody may see around a point, the nearest first. */
export function postsNear(world: World, ask: Wire<PointAsk>): ServicePost[] {
  const point = pointOf(ask)
  return posts(world)
    .filter(post => post.status === postStatus.approved && !isDeleted(post))
    .map(post => ({post, metres: distance(point, post)}))
    .filter(({metres}) => metres <= reach)
    .sort((a, b) => a.metres - b.metres)
    .map(({post}) => showPost(world, post))
}
