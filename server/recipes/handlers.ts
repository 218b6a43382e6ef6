import type {Id} from '@/api/common'
import {cookbook, type CookBookForm, type Discussed} from '@/api/cookbook'
import {cookmenu, type CookMenuForm} from '@/api/cookmenu'
import type {Operation} from '@/api/operation'
import type {PageAsk, PageOf} from '@/core/reply'
import {sessions} from '../accounts/records'
import {find, need, pageOf, recordsOf, textOf, type Wire} from '../requests'
import {type Handler, open, signedIn} from '../service'
import type {Share, World} from '../world'
import {
  comment,
  cookbooks,
  cookMenus,
  discussionOf,
  publish,
  remove,
  showComment,
  showMenu,
  showRecipe,
  type Work,
  worksBy,
} from './records'

interface ShelfApi<Shown> {
  delete: Operation<{id: Id}>
  detail: Operation<{id: Id}, Shown & Discussed>
  getMyList: Operation<PageAsk, PageOf<Shown>>
  getList: Operation<PageAsk & {cookerId: Id}, PageOf<Shown>>
}

/** Reading and deleting, which go the same way for cookbooks and cook menus. */
const shelf = <Kept extends Work, Shown extends object>(
  api: ShelfApi<Shown>,
  works: Share<Kept[]>,
  show: (work: Kept) => Shown,
): Handler[] => [
  signedIn(api.delete, (ask, account, world) => remove(works(world), need(ask, 'id'), account)),
  open(api.detail, (ask, {world, token}) => {
    const work = find(works(world), need(ask, 'id'), '作品')
    return {...show(work), ...discussionOf(work, sessions(world).get(token))}
  }),
  signedIn(api.getMyList, (ask, account, world) =>
    pageOf(worksBy(works, world, account.id).map(show), ask),
  ),
  open(api.getList, (ask, {world}) =>
    pageOf(worksBy(works, world, textOf(ask, 'cookerId')).map(show), ask),
  ),
]

const readRecipe = ({steps, substances, ...form}: Wire<CookBookForm>): CookBookForm => ({
  bookName: textOf(form, 'bookName'),
  imgUrl: textOf(form, 'imgUrl'),
  profile: textOf(form, 'profile'),
  remark: textOf(form, 'remark'),
  steps: recordsOf({steps}, 'steps').map(step => ({
    stepDesc: textOf(step, 'stepDesc'),
    stepImg: textOf(step, 'stepImg'),
  })),
  substances: recordsOf({substances}, 'substances').map(substance => ({
    substanceCount: textOf(substance, 'substanceCount'),
    substanceName: textOf(substance, 'substanceName'),
  })),
})

const readMenu = (form: Wire<CookMenuForm>): CookMenuForm => ({
  menuName: need(form, 'menuName'),
  menuDesc: need(form, 'menuDesc'),
  imgs: recordsOf(form, 'imgs').map(dish => ({
    imgUrl: textOf(dish, 'imgUrl'),
    imgDesc: textOf(dish, 'imgDesc'),
  })),
})

const recipeOf = (world: World, id: string) => find(cookbooks(world), id, '菜谱')
const menuOf = (world: World, id: string) => find(cookMenus(world), id, '菜单')

export const recipeHandlers: Handler[] = [
  ...shelf(cookbook, cookbooks, showRecipe),
  signedIn(cookbook.add, (form, author, world) =>
    publish(cookbooks(world), author, readRecipe(form)),
  ),
  signedIn(cookbook.like, (ask, reader, world) => {
    recipeOf(world, need(ask, 'cookBookId')).likedBy.add(reader.id)
  }),
  signedIn(cookbook.notlike, (ask, reader, world) => {
    recipeOf(world, need(ask, 'cookBookId')).likedBy.delete(reader.id)
  }),
  signedIn(cookbook.comment, (ask, reader, world) =>
    comment(recipeOf(world, need(ask, 'cookBookId')), reader, textOf(ask, 'comentContent')),
  ),
  open(cookbook.commentPage, (ask, {world}) =>
    pageOf(recipeOf(world, need(ask, 'cookBookId')).comments.map(showComment), ask),
  ),

  ...shelf(cookmenu, cookMenus, showMenu),
  signedIn(cookmenu.add, (form, author, world) =>
    publish(cookMenus(world), author, readMenu(form)),
  ),
  signedIn(cookmenu.like, (ask, reader, world) => {
    menuOf(world, need(ask, 'menuId')).likedBy.add(reader.id)
  }),
  signedIn(cookmenu.notlike, (ask, reader, world) => {
    menuOf(world, need(ask, 'menuId')).likedBy.delete(reader.id)
  }),
  signedIn(cookmenu.comment, (ask, reader, world) =>
    comment(menuOf(world, need(ask, 'menuId')), reader, textOf(ask, 'comentContent')),
  ),
  open(cookmenu.commentPage, (ask, {world}) =>
    pageOf(menuOf(world, need(ask, 'cookMenuId')).comments.map(showComment), ask),
  ),
]
