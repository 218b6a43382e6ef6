import {cookbook, type CookBook} from '@/api/cookbook'
import {cooker} from '@/api/cooker'
import {cookmenu, type CookMenu} from '@/api/cookmenu'
import {model, sendKeys} from './model'

/** Cookbooks and cook menus, and the orders that a chef's page shows. */
export const cookBook = model({
  namespace: 'cookBook',
  state: {cookMenuList: [] as CookMenu[], cookBookList: [] as CookBook[]},
  personal: ['cookMenuList', 'cookBookList'],
  effects: {
    addCookBook: sendKeys(cookbook.add, {
      bookName: '',
      imgUrl: '',
      profile: '',
      remark: '',
      steps: '',
      substances: '',
    }),
    delCookBook: sendKeys(cookbook.delete, {id: ''}),
    cookBookDetail: sendKeys(cookbook.detail, {id: ''}),
    myCookBook: sendKeys(cookbook.getMyList, {page: '', pageSize: ''}),
    CookBookList: sendKeys(cookbook.getList, {cookerId: '', page: '', pageSize: ''}),
    cookBookComment: sendKeys(cookbook.comment, {comentContent: '', cookBookId: ''}),
    cookBookCommentList: sendKeys(cookbook.commentPage, {cookBookId: '', page: '', pageSize: ''}),
    cookBookLike: sendKeys(cookbook.like, {cookBookId: ''}),
    cancleCookBookLike: sendKeys(cookbook.notlike, {cookBookId: ''}),

    addCookMenu: sendKeys(cookmenu.add, {menuName: '', menuDesc: '', imgs: ''}),
    delCookMenu: sendKeys(cookmenu.delete, {id: ''}),
    cookMenuDetail: sendKeys(cookmenu.detail, {id: ''}),
    myCookMenu: sendKeys(cookmenu.getMyList, {page: '', pageSize: ''}),
    CookMenuList: sendKeys(cookmenu.getList, {cookerId: '', page: '', pageSize: ''}),
    cookMenuComment: sendKeys(cookmenu.comment, {comentContent: '', menuId: ''}),
    getCookMenuComment: sendKeys(cookmenu.commentPage, {cookMenuId: '', page: '', pageSize: ''}),
    cookMenuLike: sendKeys(cookmenu.like, {menuId: ''}),
    cancleCookMenuLike: sendKeys(cookmenu.notlike, {menuId: ''}),

    getFeastOrderList: sendKeys(cooker.getFeastOrderList, {cookerId: '', page: '', pageSize: ''}),
    countFeastOrderProductList: sendKeys(cooker.countFeastOrderProductList, {
      cookerId: '',
      page: '',
      pageSize: '',
    }),
  },
})
