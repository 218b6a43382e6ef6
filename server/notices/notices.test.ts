import {notices as api, NoticeStatus, NoticeType} from '@/api/notices'
import {testPlatform} from '../testPlatform'
import {notices} from './records'

const {draft, published, revoked} = NoticeStatus
const form = {title: '放假', content: '周日休息', noticeType: NoticeType.cook}

test.each<[from: number, step: 'update' | 'publish' | 'revoke' | 'del', to: number | undefined]>([
  [draft, 'update', draft],
  [draft, 'publish', published],
  [draft, 'revoke', draft],
  [draft, 'del', undefined],
  [published, 'update', published],
  [published, 'publish', published],
  [published, 'revoke', revoked],
  [published, 'del', published],
  [revoked, 'update', revoked],
  [revoked, 'publish', revoked],
  [revoked, 'revoke', revoked],
  [revoked, 'del', undefined],
])('a notice at %i: %s leads to %s', async (from, step, to) => {
  const {world, as} = testPlatform()
  const id = notices(world).find(({noticeStatus}) => noticeStatus === from)!.id
  await as('代理商').send(api.agent[step], {...form, id})
  expect(notices(world).find(notice => notice.id === id)?.noticeStatus).toBe(to)
})

test('only those whom a published notice is for can read it', async () => {
  const {as} = testPlatform()
  const {data: id} = await as('代理商').send(api.agent.add, form)
  const read = async () =>
    Promise.all([
      as('厨师').send(api.cook.getDetail, {noticeId: id}),
      as('商户').send(api.merchant.getDetail, {noticeId: id}),
    ])
  expect(await read()).toMatchObject([{code: 400}, {code: 400}])
  await as('代理商').send(api.agent.publish, {...form, id, title: '放假两天'})
  expect(await read()).toMatchObject([{data: {title: '放假两天'}}, {code: 400}])
})
