import {act, renderHook} from '@testing-library/react-native'
import {plugIn} from '@/api/operation'
import {payment} from '@/core/device/payment'
import {choose, toast} from '@/core/dialogs'
import {Lost} from '@/core/reply'
import {banquetOrderDetail} from '@/models/banquetOrderDetail'
import {useOrderActions} from './useOrderActions'

jest.mock('@/core/dialogs', () => ({
  networkError: '❌网络错误',
  choose: jest.fn(async () => '支付宝支付'),
  toast: {info: jest.fn(), success: jest.fn(), fail: jest.fn(), startAnew: jest.fn()},
}))
jest.mock('@/core/device/payment', () => ({payment: {start: jest.fn()}}))

const start = jest.mocked(payment.start)
const data = {tokenId: 'a1'}
const order = {loadAnew: jest.fn(async () => {}), loadInPlace: jest.fn()}
let sent: unknown[]

/** The actions on order 7; the server answers each path with its code, 200 if it has none. */
function openOrder(codes: Record<string, number | 'lost'> = {}) {
  sent = []
  plugIn(async ({path}, ask) => {
    sent.push([path, ask])
    const code = codes[path] ?? 200
    if (code === 'lost') throw new Lost('no network')
    return {code, msg: '未收到付款', data}
  })
  return renderHook(() => useOrderActions(banquetOrderDetail, order)).result
}

const asked = ['/heepay/pay', {orderId: 7, payType: 22, orderType: 'feast'}]
const queried = ['/heepay/queryPayResult', {orderId: 7, orderType: 'feast'}]

beforeEach(() => jest.clearAllMocks())

test.each([
  ['1 as a number', 1, 200, 'success', '支付成功'],
  ['1 as a text', '1', 200, 'success', '支付成功'],
  ['a payment that the server has not seen', 1, 400, 'fail', '未收到付款'],
  ['a payment whose confirmation is lost', 1, 'lost', 'fail', '❌网络错误'],
  ['a cancelled payment', -1, 200, 'info', '您已取消支付'],
] as const)('%s', async (_, respCode, code, kind, text) => {
  const actions = openOrder({'/heepay/queryPayResult': code})
  await act(() => actions.current.pay(7))
  expect(start).toHaveBeenCalledWith(data, expect.any(Function))
  await act(async () => start.mock.calls[0][1]({respCode, respMessage: '您已取消支付'}))
  const isOver = Number(respCode) === 1
  expect(sent).toEqual(isOver ? [asked, queried] : [asked])
  expect(toast[kind]).toHaveBeenCalledWith(text)
  // Whatever the server says of the payment: the money may have come.
  expect(order.loadAnew).toHaveBeenCalledTimes(isOver ? 1 : 0)
  expect(order.loadInPlace).toHaveBeenCalledTimes(isOver ? 0 : 1)
})

test('nothing is started without a way to pay or against the server’s will', async () => {
  const pay = async (codes?: Record<string, number>) => {
    const actions = openOrder(codes)
    await act(() => actions.current.pay(7))
    expect(start).not.toHaveBeenCalled()
    return sent
  }
  jest.mocked(choose).mockResolvedValueOnce(undefined)
  expect(await pay()).toEqual([])
  expect(await pay({'/heepay/pay': 400})).toEqual([asked])
  expect(toast.fail).toHaveBeenCalledWith('未收到付款')
  expect(order.loadInPlace).toHaveBeenCalledTimes(1)
})

test('who can’t cancel an order any more hears why', async () => {
  const actions = openOrder({'/feast/cancelOrder': 400})
  await act(() => actions.current.cancel(7))
  expect(toast.fail).toHaveBeenCalledWith('未收到付款')
})
