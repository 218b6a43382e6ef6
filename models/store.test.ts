import {renderHook} from '@testing-library/react-native'
import {type AnyOperation, plugIn} from '@/api/operation'
import {Lost} from '@/core/reply'
import {dispatch, stateOf, useModel} from './store'

const reply = {code: 300, msg: '请先登录', data: null}
const server = jest.fn(async (_operation: AnyOperation, _ask: unknown): Promise<unknown> => reply)
plugIn(server)
beforeEach(() => server.mockClear())

/** Sends actions whose types the compiler would refuse, as it does for a missing effect. */
const dispatchAny = dispatch as (action: object) => Promise<unknown> | undefined

test('a merge replaces the named keys whole and leaves the others', () => {
  const before = stateOf('addr')
  dispatch({type: 'addr/save', payload: {cityName: '长沙市'}})
  expect(stateOf('addr')).toEqual({...before, cityName: '长沙市'})

  dispatch({type: 'user/saveUserInfo', payload: {custUser: {nickName: '小筵', amount: 5}}})
  dispatch({type: 'user/saveUserInfo', payload: {custUser: {nickName: '大筵'}}})
  expect(stateOf('user').custUser).toEqual({nickName: '大筵'})
})

test('a component may choose several values at once', () => {
  const usePoint = () => useModel('addr', ({latitude, longitude}) => ({latitude, longitude}))
  const {latitude, longitude} = stateOf('addr')
  expect(renderHook(usePoint).result.current).toEqual({latitude, longitude})
})

test('the callback hears the reply whatever its code, and only if it is a function', async () => {
  const callback = jest.fn()
  const refused = dispatch({type: 'banquet/addCart', payload: {count: 1}, callback})
  await expect(refused).rejects.toMatchObject({reply})
  expect(callback).toHaveBeenCalledWith(reply)

  await expect(dispatchAny({type: 'home/getNoticeOrder', callback: 5})).rejects.toThrow('请先登录')
})

test('a lost request fails for who awaits it and calls nobody back; the next one runs', async () => {
  const callback = jest.fn()
  server.mockRejectedValueOnce(new Lost('no network'))
  const lost = dispatch({type: 'account/getBankInfo', callback})
  await expect(lost).rejects.toBeInstanceOf(Lost)
  expect(callback).not.toHaveBeenCalled()

  await expect(dispatch({type: 'account/getBankInfo', callback})).rejects.toThrow('请先登录')
  expect(callback).toHaveBeenCalledTimes(1)
})

test('actions that nobody answers to do nothing', () => {
  const before = stateOf('feastInfo')
  const callback = jest.fn()
  for (const type of ['cookBook/getCookBookComment', 'myWallet/load', 'feastInfo/save']) {
    expect(dispatchAny({type, payload: {a: 1}, callback})).toBeUndefined()
  }
  expect(callback).not.toHaveBeenCalled()
  expect(server).not.toHaveBeenCalled()
  expect(stateOf('feastInfo')).toBe(before)
})

const file = new FormData()

test.each<[type: string, payload: unknown, sent: unknown]>([
  // Named keys: what is missing goes empty, what is not named stays here.
  ['register/checkCode', {cellphone: '1', verKey: 'k'}, {cellphone: '1', captcha: ''}],
  ['cookBook/addCookMenu', {menuName: 'm'}, {menuName: 'm', menuDesc: '', imgs: ''}],
  ['points/getPointschange', {ioType: 0, page: 1}, {ioType: 0, page: 1, pageSize: ''}],
  // Keys with a default of their own, or with none at all.
  ['comboDetail/addCart', {count: 2}, {count: 2, feastProductId: '', productType: 20}],
  ['banquet/addCart', {productType: 10}, {count: '', feastProductId: '', feastProductUnitId: ''}],
  ['comboList/getComboPage', {page: 1}, {cityName: '', districtName: '', page: 1}],
  ['groupBuy/getProDetail', {cityName: 'c'}, {cityName: 'c', districtName: ''}],
  // The model decides what kind of order is paid.
  ['banquetOrderDetail/pay', {orderId: 5, orderType: 'x'}, {orderId: 5, orderType: 'feast'}],
  ['groupBuy/getPayResult', {}, {orderId: '', orderType: 'groupbuy'}],
  // Whole payloads, files, and requests without arguments.
  ['custPublish/add', {title: 't', more: 1}, {title: 't', more: 1}],
  ['factory/uploadImg', {file}, file],
  ['custPublish/getCustPublishInfoCategory', {page: 1}, undefined],
])('%s given %j', async (type, payload, sent) => {
  await expect(dispatchAny({type, payload})).rejects.toThrow('请先登录')
  expect(server.mock.calls.map(([, ask]) => ask)).toEqual([sent])
})
