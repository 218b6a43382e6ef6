import {act, renderHook} from '@testing-library/react-native'
import {common} from '@/api/common'
import {getPhoto} from '@/core/device/camera'
import {toast} from '@/core/dialogs'
import {usePhoto} from './usePhoto'

jest.mock('@/core/device/camera', () => ({
  getPhoto: jest.fn(),
  fitPhoto: async (photo: object) => photo,
}))
jest.mock('@/api/common', () => ({common: {uploadImg: jest.fn()}}))
jest.mock('@/core/permissions', () => ({mayUse: async () => true}))

const fail = jest.spyOn(toast, 'fail').mockReturnValue(false)

test('an uploaded photo goes to its place; without an address it counts as lost', async () => {
  const photo = {uri: 'file://store', name: 'store', type: 'image/jpeg', width: 1, height: 1}
  jest.mocked(getPhoto).mockResolvedValue(photo)
  const {result} = renderHook(() => usePhoto({isCameraOnly: true}))
  const take = jest.fn()
  for (const imgUrl of ['1.jpg', '']) {
    jest.mocked(common.uploadImg).mockResolvedValue({imgUrl})
    await act(() => result.current(take))
  }
  expect(take.mock.calls).toEqual([['1.jpg']])
  expect(fail).toHaveBeenCalledTimes(1)
})
