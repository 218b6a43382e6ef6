import type {Author, CookBook, CookBookForm, CookComment, Discussed} from '@/api/cookbook'
import type {CookMenu, CookMenuForm} from '@/api/cookmenu'
import {timeText} from '@/core/dates'
import type {Account} from '../accounts/records'
import {find, refuse} from '../requests'
import {newId, type Share, share, takeOut, type World} from '../world'

interface KeptComment {
  id: string
  author: Account
  comentContent: string
}

/** What the platform keeps of a cookbook or a cook menu besides what its author wrote. */
export interface Work {
  id: number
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

export const showComment = ({author, ...comment}: KeptComment): CookComment => ({
  ...comment,
  user: authorOf(author),
})

function show<Form>({author, likedBy, comments, ...work}: Form & Work) {
  return {
    ...work,
    user: authorOf(author),
    likeCount: likedBy.size,
    commentCount: comments.length,
  }
}

export const showRecipe = (recipe: CookBookForm & Work): CookBook => show(recipe)
export const showMenu = (menu: CookMenuForm & Work): CookMenu => show(menu)

/** How many comments come with a work itself. */
const shownComments = 15

export const discussionOf = ({likedBy, comments}: Work, reader?: Account): Discussed => ({
  like: reader !== undefined && likedBy.has(reader.id),
  comments: comments.slice(0, shownComments).map(showComment),
})

export function publish<Form>(works: (Form & Work)[], author: Account, form: Form) {
  const id = Math.max(0, ...works.map(work => work.id)) + 1
  const createTime = timeText(new Date())
  works.unshift({...form, id, author, createTime, likedBy: new Set(), comments: []})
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
