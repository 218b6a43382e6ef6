import type {Author, CookBook} from '@/api/cookbook'
import type {CookMenu} from '@/api/cookmenu'
import type {Account} from '../accounts/records'
import {share} from '../world'

/** A cookbook as the platform keeps it. */
export interface Recipe extends Omit<CookBook, 'user'> {
  author: Account
}

/** A cook menu as the platform keeps it. */
export interface Menu extends Omit<CookMenu, 'user'> {
  author: Account
}

/** The newest first. */
export const cookbooks = share((): Recipe[] => [])
export const cookMenus = share((): Menu[] => [])

const authorOf = ({nickName, wechatAvastar}: Account): Author => ({nickName, wechatAvastar})

export const showRecipe = ({author, ...recipe}: Recipe): CookBook => ({
  ...recipe,
  user: authorOf(author),
})

export const showMenu = ({author, ...menu}: Menu): CookMenu => ({...menu, user: authorOf(author)})
