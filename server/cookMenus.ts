import type {CookMenu, CookMenuForm} from '@/api/cookmenu'
import {authorOf} from './cookbooks'
import type {Account} from './world'

/** A cook menu as the platform keeps it. */
export interface Menu extends Omit<CookMenu, 'user'> {
  author: Account
}

export const showMenu = ({author, ...menu}: Menu): CookMenu => ({...menu, user: authorOf(author)})

/** Dishes with the topic of their picture. */
const dishes = (names: Record<string, string>): CookMenuForm['imgs'] =>
  Object.entries(names).map(([imgDesc, picture]) => ({
    imgUrl: `/pictures/goods/${picture}.jpg`,
    imgDesc,
  }))

const menus = [
  {
    menuName: '乡村婚宴十大碗，一桌两百八，肉菜扎实又体面',
    menuDesc: '适合二十到六十桌的婚宴，六荤三素一汤，头天备料，当天四个人掌灶就能开席。',
    imgs: dishes({
      梅菜扣肉: 'pork-11',
      永州血鸭: 'duck-5',
      清蒸鲈鱼: 'fish-8',
      白灼基围虾: 'shrimp-3',
      四喜丸子: 'meatball-2',
      清炒时蔬: 'greens-4',
      三鲜汤: 'soup-6',
    }),
    likeCount: 142,
    commentCount: 31,
  },
  {
    menuName: '老人寿宴菜单：软烂清淡',
    menuDesc: '少油少辣，寿桃和长寿面压轴，牙口不好的老人也吃得香。',
    imgs: dishes({
      土鸡汤: 'chicken-2',
      粉蒸排骨: 'pork-7',
      珍珠丸子: 'meatball-9',
      寿桃包: 'cake-3',
      时令水果: 'fruit-5',
    }),
    likeCount: 88,
    commentCount: 14,
  },
  {
    menuName: '满月酒小宴，八菜一汤',
    menuDesc: '三五桌的小席面，两个人忙得过来。',
    imgs: dishes({
      香辣蟹: 'crab-2',
      白切鸡: 'chicken-6',
      凉拌拼盘: 'cold-3',
      上汤娃娃菜: 'greens-7',
      鲜肉水饺: 'dumpling-2',
    }),
    likeCount: 53,
    commentCount: 6,
  },
]

/** The newest first; the writers take turns. */
export const sampleMenus = (writers: Account[]): Menu[] =>
  menus.map((menu, index) => ({
    ...menu,
    id: 801 + index,
    author: writers[(index + 1) % writers.length],
  }))
