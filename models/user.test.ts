import {withSession} from './session'
import type {DeliveryAddress} from '@/api/addr'
import type {CookMenu} from '@/api/cookmenu'
import {plugIn} from '@/api/operation'
import {Code, Lost} from '@/core/reply'
import {StorageUtil} from '@/core/StorageUtil'
import {ownMerchantId} from './ownMerchantId'
import {isSignedIn} from './restoreLogin'
import {dispatch, stateOf} from './store'

const login = {
  token: 'new',
  custUser: {id: 'u1', nickName: '小筵'},
  otherLoginRes: {mcUserStatus: 1, mcUser: {merchantId: 7}, agUserStatus: 0, factoryUserStatus: 0},
  cookerApplyStatus: 2,
}
const yes = {code: Code.ok, msg: '', data: login}
const no = {code: Code.failed, msg: '验证码错误', data: null}
const nobody = {code: Code.notLoggedIn, msg: '请先登录', data: null}

const answerWith = (answer: () => unknown) => plugIn(() => withSession(async () => answer()))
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

test('a login does away with what the former user had, and leaves the place', async () => {
  const addrList = [{id: 1} as DeliveryAddress]
  dispatch({type: 'addr/save', payload: {addrList, cityName: '长沙市'}})
  dispatch({type: 'cookBook/save', payload: {cookMenuList: [{id: 1} as CookMenu]}})
  await dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  expect(stateOf('addr')).toMatchObject({addrList: [], cityName: '长沙市'})
  expect(stateOf('cookBook').cookMenuList).toEqual([])
})

test('a refused or lost login changes nothing; only the refusal is heard', async () => {
  const before = stateOf('user')
  const resolve = jest.fn()
  answerWith(() => no)
  const refused = dispatch({type: 'user/loginWithCaptcha', payload: {params, resolve}})
  await expect(refused).rejects.toThrow('验证码错误')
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

test('who is refused at the start can log in, or is asked for again; after a lost answer nobody knows', async () => {
  await StorageUtil.saveString('token', 'old')
  dispatch({type: 'user/saveUserInfo', payload: {isLogin: undefined}})
  answerWith(() => Promise.reject(new Lost('no network')))
  await expect(isSignedIn()).rejects.toBeInstanceOf(Lost)
  answerWith(() => no)
  expect(await isSignedIn()).toBe(false)
  answerWith(() => Promise.reject(new Lost('no network')))
  await expect(isSignedIn()).rejects.toBeInstanceOf(Lost)
  answerWith(() => yes)
  expect(await isSignedIn()).toBe(true)
})

test.each([
  ['a server that is busy ends no session', no, true],
  ['one that knows nobody does, and the app shows it', nobody, false],
])('%s', async (_, reply, isLogin) => {
  await dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  answerWith(() => reply)
  const refused = dispatch({type: 'banquet/addCart', payload: {count: 1}})
  await expect(refused).rejects.toThrow(reply.msg)
  expect(stateOf('user').isLogin).toBe(isLogin)
  expect(await storedToken()).toBe(isLogin ? 'new' : null)
})

describe('an answer about a former session comes too late', () => {
  const former = {...yes, data: {...login, token: 'old', custUser: {id: 'u0', nickName: '老王'}}}
  type Step = () => Promise<unknown>
  const restore: Step = () => dispatch({type: 'user/checkLoginStatus', payload: {token: 'old'}})
  const logIn: Step = () => dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  const logOut: Step = () => dispatch({type: 'user/logout'})

  test.each<[what: string, ask: Step, answer: object, next: Step]>([
    ['a restore after a login', restore, former, logIn],
    ['the end of a session after a login', restore, nobody, logIn],
    ['a restore after a logout', restore, former, logOut],
    ['a logout after the next login', logOut, yes, logIn],
    ['a login after a later one', logIn, former, logIn],
  ])('%s', async (_, ask, answer, next) => {
    await StorageUtil.saveString('token', 'old')
    let answerLate = (_reply: object) => {}
    answerWith(() => new Promise(resolve => (answerLate = resolve)))
    const late = ask()
    answerWith(() => yes)
    await next()
    const [state, token] = [stateOf('user'), await storedToken()]

    answerLate(answer)
    await late.catch(() => {})
    expect(stateOf('user')).toBe(state)
    expect(await storedToken()).toBe(token)
    expect(token).toBe(next === logIn ? 'new' : null)
  })
})

test('a logout forgets the session and keeps the partner identities; a lost one keeps all', async () => {
  await dispatch({type: 'user/loginWithCaptcha', payload: {params}})
  answerWith(() => Promise.reject(new Lost('no network')))
  await expect(dispatch({type: 'user/logout'})).rejects.toThrow()
  expect(stateOf('user').isLogin).toBe(true)
  expect(ownMerchantId()).toBe(7)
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
  expect(ownMerchantId()).toBeUndefined()
  expect(await storedToken()).toBeNull()
})
