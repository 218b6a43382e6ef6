import {act, renderHook} from '@testing-library/react-native'
import {plugIn} from '@/api/operation'
import {payment} from '@/core/device/payment'
import {choose, toast} from '@/core/dialogs'
import {usePayment} from './usePayment'

jest.mock('@/core/dialogs', () => ({
  networkError: '❌网络错误',
  choose: jest.fn(async () => '支付宝支付'),
  toast: {info: jest.fn(), success: jest.fn(), fail: jest.fn()},
}))
jest.mock('@/core/device/payment', () => ({payment: {start: jest.fn()}}))

const start = jest.mocked(payment.start)
const data = {tokenId: 'a1'}
const onPaid = jest.fn()
let sent: unknown[]

/** Presses "支付" on order 7 while the server answers the two requests with these codes. */
async function pay(codes: {pay?: number; query?: number} = {}) {
  sent = []
  plugIn(async ({path}, ask) => {
    sent.push([path, ask])
    const code = (path === '/heepay/pay' ? codes.pay : codes.query) ?? 200
    return {code, msg: '未收到付款', data}
  })
  const {result} = renderHook(() => usePayment('banquetOrderDetail', onPaid))
  await act(() => result.current(7))
}

const asked = ['/heepay/pay', {orderId: 7, payType: 22, orderType: 'feast'}]
const queried = ['/heepay/queryPayResult', {orderId: 7, orderType: 'feast'}]

beforeEach(() => jest.clearAllMocks())

test.each([
  ['1 as a number', 1, 200, [asked, queried], ['success', '支付成功'], 1],
  ['1 as a text', '1', 200, [asked, queried], ['success', '支付成功'], 1],
  ['a payment that the server has not seen', 1, 400, [asked, queried], ['fail', '未收到付款'], 0],
  ['a cancelled payment', -1, 200, [asked], ['info', '您已取消支付'], 0],
] as const)('%s', async (_, respCode, query, requests, [kind, text], times) => {
  await pay({query})
  expect(start).toHaveBeenCalledWith(data, expect.any(Function))
  await act(async () => start.mock.calls[0][1]({respCode, respMessage: '您已取消支付'}))
  expect(sent).toEqual(requests)
  expect(toast[kind]).toHaveBeenCalledWith(text)
  expect(onPaid).toHaveBeenCalledTimes(times)
})

test('nothing is started without a way to pay or against the server’s will', async () => {
  jest.mocked(choose).mockResolvedValueOnce(undefined)
  await pay()
  expect(sent).toEqual([])
  await pay({pay: 400})
  expect(sent).toEqual([asked])
  expect(start).not.toHaveBeenCalled()
})
