test('a build for another server plays nothing: what its native part lacks fails', async () => {
  process.env.EXPO_PUBLIC_API_URL = 'https://platform.example/api'
  const {phone} = require('./phone') as typeof import('./phone')
  const {payment} = require('./payment') as typeof import('./payment')
  const {wechat} = require('./wechat') as typeof import('./wechat')
  const {RNPhoneNumberAuth} = require('./phoneNumberAuth') as typeof import('./phoneNumberAuth')
  expect(phone).toBeUndefined()

  const hear = jest.fn()
  payment.start({amount: 100}, hear)
  expect(hear).toHaveBeenCalledWith({respCode: 0, respMessage: expect.stringMatching(/./)})
  expect(await wechat.isInstalled()).toBe(false)
  RNPhoneNumberAuth.init('', hear)
  expect(hear).toHaveBeenLastCalledWith('false')
})
