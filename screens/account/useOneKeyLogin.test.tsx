import {renderHook} from '@testing-library/react-native'
import {DeviceEventEmitter} from 'react-native'
import {useOneKeyLogin} from './useOneKeyLogin'

const mockLogIn = jest.fn()
jest.mock('./useIdentityLogin', () => ({useIdentityLogin: () => mockLogIn}))

const listen = () => {
  const endings = {onLogin: jest.fn(), onWechat: jest.fn(), onOtherWay: jest.fn()}
  const {result} = renderHook(() => useOneKeyLogin(endings))
  return {...endings, open: () => result.current(true)}
}
const report = (result: object | string) =>
  DeviceEventEmitter.emit('RNPhoneNumberAuthEvent', result)

beforeEach(() => mockLogIn.mockClear())

test.each([
  ['the token', {code: '600000', token: 'T'}, {tokens: ['T'], otherWays: 0}],
  ['the token as JSON text', '{"code":"600000","token":"T"}', {tokens: ['T'], otherWays: 0}],
  ['another way', {code: '700001'}, {tokens: [], otherWays: 1}],
  ['a failure', {code: '600011'}, {tokens: [], otherWays: 1}],
  ['a cancelled login', {code: '700000'}, {tokens: [], otherWays: 0}],
  ['no SIM card', {code: '600007'}, {tokens: [], otherWays: 0}],
])('%s', (_, result, {tokens, otherWays}) => {
  const page = listen()
  page.open()
  report(result)
  expect(mockLogIn.mock.calls.flat()).toEqual(tokens)
  expect(page.onOtherWay).toHaveBeenCalledTimes(otherWays)
})

test('only who opened the page acts on its results', () => {
  const [tab, loginPage] = [listen(), listen()]
  tab.open()
  loginPage.open()
  report({code: '600000', token: 'T'})
  report({code: '700001'})
  DeviceEventEmitter.emit('RNPhoneNumberAuthUIClickEvent', {code: 'WechatLoginBtnClick'})
  expect(mockLogIn).toHaveBeenCalledTimes(1)
  expect(tab.onOtherWay).not.toHaveBeenCalled()
  expect(tab.onWechat).not.toHaveBeenCalled()
  expect(loginPage.onWechat).toHaveBeenCalledTimes(1)
})
