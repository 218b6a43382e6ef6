import type {DeliveryAddress} from '@/api/addr'
import {plugIn} from '@/api/operation'
import {Code, Lost} from '@/core/reply'
import {StorageUtil} from '@/core/StorageUtil'
import {dispatch, stateOf} from './store'

jest.mock('@/core/device/keystore', () => jest.requireActual('@/core/device/keystore.web'))

const login = {
  token: 'new',
  custUser: {id: 'u1', nickName: '小筵'},
  otherLoginRes: {mcUserStatus: 1, agUserStatus: 0, factoryUserStatus: 0},
  cookerApplyStatus: 2,
}
const yes = {code: Code.ok, msg: '', data: login}
const no = {code: Code.failed, msg: '验证码错误', data: null}

const answerWith = (answer: () => unknown) => plugIn(async () => answer())
const storedToken = () => StorageUtil.getString('token')
const params = {username: '13800000000', captcha: '1234'}

beforeEach(async () => {
  await StorageUtil.clear()
  answerWith(() => yes)
  await dispatch({type: 'user/logout'})
})

test('a login is in the state and on its way to the storage before its caller hears of it', async () => {
  const heard: unknown[] = []
  const resolve = () => heard.push(stateOf('user'), storedToken())
  await dispatch({type: 'user/loginWithCaptcha', payload: {params, resolve}})
  expect(heard[0]).toMatchObject({...login, isLogin: true})
  expect(await heard[1]).toBe('new')
})

test('a login does away with the addresses of the former user', async () => {
  dispatch({type: 'addr/save', payload: {addrList: [{id: 1} as DeliveryAddress]}})
  await dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  expect(stateOf('addr').addrList).toEqual([])
})

test('a refused or lost login changes nothing; only the refusal is heard', async () => {
  const before = stateOf('user')
  const resolve = jest.fn()
  answerWith(() => no)
  await dispatch({type: 'user/loginWithCaptcha', payload: {params, resolve}})
  answerWith(() => Promise.reject(new Lost('no network')))
  const lost = dispatch({type: 'user/loginWithCaptcha', payload: {params, resolve}})
  await expect(lost).rejects.toThrow()
  expect(resolve.mock.calls).toEqual([[no]])
  expect(stateOf('user')).toBe(before)
  expect(await storedToken()).toBeNull()
})

test('a restored login keeps the stored token', async () => {
  await StorageUtil.saveString('token', 'old')
  await dispatch({type: 'user/checkLoginStatus', payload: {token: 'old'}})
  expect(stateOf('user').isLogin).toBe(true)
  expect(await storedToken()).toBe('old')
})

test('a refused restore throws its token away, but not that of a login made meanwhile', async () => {
  answerWith(() => no)
  await StorageUtil.saveString('token', 'old')
  await dispatch({type: 'user/checkLoginStatus', payload: {token: 'old'}})
  expect(await storedToken()).toBeNull()

  await StorageUtil.saveString('token', 'new')
  await dispatch({type: 'user/checkLoginStatus', payload: {token: 'old'}})
  expect(await storedToken()).toBe('new')
})

test('a logout forgets the session and keeps the partner identities; a lost one keeps all', async () => {
  await dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  answerWith(() => Promise.reject(new Lost('no network')))
  await expect(dispatch({type: 'user/logout'})).rejects.toThrow()
  expect(stateOf('user').isLogin).toBe(true)
  expect(await storedToken()).toBe('new')

  answerWith(() => no)
  await dispatch({type: 'user/logout'})
  expect(stateOf('user')).toMatchObject({
    isLogin: false,
    custUser: {},
    token: '',
    cookerApplyStatus: 0,
    otherLoginRes: login.otherLoginRes,
  })
  expect(await storedToken()).toBeNull()
})
