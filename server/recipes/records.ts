import type {Id} from '@/api/common'
import type {
  Author,
  CookBook,
  CookBookForm,
  CookComment,
  Discussed,
  Published,
} from '@/api/cookbook'
import type {CookMenu, CookMenuForm} from '@/api/cookmenu'
import {timeText} from '@/core/dates'
import type {Account} from '../accounts/records'
import {pick} from '../pick'
import {find, refuse} from '../requests'
import {newId, type Share, share, takeOut, type World} from '../world'

interface KeptComment {
  id: string
  author: Account
  comentContent: string
}

/** What the platform keeps of a cookbook or a cook menu besides what its author wrote. */
export interface Work {
  id: Id
  author: Account
  createTime: string
  /** The ids of the accounts that like it. */
  likedBy: Set<string>
  /** The newest first. */
  comments: KeptComment[]
}

/** The newest first. */
export const cookbooks = share((): (CookBookForm & Work)[] => [])
export const cookMenus = share((): (CookMenuForm & Work)[] => [])

const authorOf = ({nickName, wechatAvastar}: Account): Author => ({nickName, wechatAvastar})

export const showComment = (kept: KeptComment): CookComment => ({
  ...pick(kept, 'id', 'comentContent'),
  user: authorOf(kept.author),
})

const showPublished = (work: Work): Published => ({
  ...pick(work, 'id', 'createTime'),
  user: authorOf(work.author),
  likeCount: work.likedBy.size,
  commentCount: work.comments.length,
})

export const showRecipe = (recipe: CookBookForm & Work): CookBook => ({
  ...showPublished(recipe),
  ...pick(recipe, 'bookName', 'imgUrl', 'profile', 'remark', 'steps', 'substances'),
})

export const showMenu = (menu: CookMenuForm & Work): CookMenu => ({
  ...showPublished(menu),
  ...pick(menu, 'menuName', 'menuDesc', 'imgs'),
})

/** How many comments come with a work itself. */
const shownComments = 15

export const discussionOf = ({likedBy, comments}: Work, reader?: Account): Discussed => ({
  like: reader !== undefined && likedBy.has(reader.id),
  comments: comments.slice(0, shownComments).map(showComment),
})

export function publish<Form>(works: (Form & Work)[], author: Account, form: Form) {
  const createTime = timeText(new Date())
  works.unshift({...form, id: newId(), author, createTime, likedBy: new Set(), comments: []})
}

export function remove<Kept extends Work>(works: Kept[], id: string, account: Account) {
  const work = find(works, id, '作品')
  if (work.author !== account) throw refuse('只能删除自己发布的作品')
  takeOut(works, [work])
}

export function comment(work: Work, author: Account, comentContent: string) {
  if (comentContent.trim() === '') throw refuse('请输入评论内容')
  work.comments.unshift({id: newId(), author, comentContent})
}

/** The works of one author, or everybody's. */
export const worksBy = <Kept extends Work>(works: Share<Kept[]>, world: World, authorId: string) =>
  works(world).filter(({author}) => !authorId || author.id === authorId)
