import {check, type PermissionAnswer, request} from './device/permissions'
import {confirm} from './dialogs'
import {checkPermission, mayUse} from './permissions'

jest.mock('./device/permissions')
jest.mock('./dialogs', () => ({confirm: jest.fn(async () => false)}))

beforeEach(() => jest.clearAllMocks())

test.each<[answer: PermissionAnswer, isAllowed: boolean, alerts: number]>([
  ['granted', true, 0],
  ['limited', true, 0], // an iPhone's user picked some photos
  ['denied', false, 0],
  ['blocked', false, 1],
  ['unavailable', false, 0],
])('asking for the album answers when the user says "%s"', async (answer, isAllowed, alerts) => {
  jest.mocked(check).mockResolvedValue('denied')
  jest.mocked(request).mockResolvedValue(answer)
  await expect(mayUse('album')).resolves.toBe(isAllowed)
  expect(confirm).toHaveBeenCalledTimes(alerts)
})

test('a phone without a permission for its storage needs none', async () => {
  const onGranted = jest.fn()
  jest
    .mocked(check)
    .mockImplementation(async permission => (permission === 'storage' ? 'denied' : 'granted'))
  await checkPermission(['camera', 'storage'], onGranted)
  expect(onGranted).toHaveBeenCalled()
})
