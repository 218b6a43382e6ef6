import {cookbook} from '@/api/cookbook'
import {cookmenu} from '@/api/cookmenu'
import {Code, type Envelope} from '@/core/reply'
import {testPlatform} from '../testPlatform'
import {cookbooks, cookMenus} from './records'

const {world, as} = testPlatform()
const [cook, reader, visitor] = [as('厨师').send, as('顾客').send, as().send]
const book = cookbooks(world)[0]
const menu = cookMenus(world)[1]
const cookBookId = book.id
const page = {page: 1, pageSize: 10}

test.each<[string, () => Promise<Envelope>, string]>([
  [
    'deletes what another has written',
    () => reader(cookbook.delete, {id: book.id}),
    '只能删除自己发布的作品',
  ],
  [
    'says nothing',
    () => reader(cookbook.comment, {cookBookId, comentContent: ' '}),
    '请输入评论内容',
  ],
  ['likes what is not there', () => reader(cookmenu.like, {menuId: 1}), '菜单不存在'],
])('nobody %s', async (_, ask, msg) => {
  expect(await ask()).toMatchObject({code: Code.failed, msg})
})

test('a like counts once for each reader and shows to him alone', async () => {
  const before = book.likedBy.size
  await reader(cookbook.like, {cookBookId})
  await reader(cookbook.like, {cookBookId})
  const {data} = await reader(cookbook.detail, {id: book.id})
  expect(data).toMatchObject({like: true, likeCount: before + 1})
  expect((await visitor(cookbook.detail, {id: book.id})).data.like).toBe(false)
  expect(await visitor(cookbook.like, {cookBookId})).toMatchObject({code: Code.notLoggedIn})
  await reader(cookbook.notlike, {cookBookId})
  expect(book.likedBy.size).toBe(before)
})

test('a cook finds his menus in his own list and in the public one until he deletes them', async () => {
  const holds = async () => {
    const own = await cook(cookmenu.getMyList, page)
    const all = await visitor(cookmenu.getList, {...page, cookerId: menu.author.id})
    return [own, all].map(({data}) => data.list.some(({id}) => id === menu.id))
  }
  expect(await holds()).toEqual([true, true])
  await cook(cookmenu.delete, {id: menu.id})
  expect(await holds()).toEqual([false, false])
})
