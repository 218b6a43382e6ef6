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

test('a second photo can be taken while the first is under way; each goes to its place', async () => {
  const answers: ((imgUrl: string) => void)[] = []
  jest
    .mocked(common.uploadImg)
    .mockImplementation(
      () =>
        new Promise(resolve =>
          answers.push(imgUrl => resolve({code: 200, msg: '', data: {imgUrl}})),
        ),
    )
  const {result} = renderHook(() => usePhoto({isCameraOnly: true}))
  const places: Record<string, string> = {}
  for (const place of ['store', 'licence', 'shelf']) {
    jest.mocked(getPhoto).mockResolvedValue({
      uri: `file://${place}`,
      name: place,
      type: 'image/jpeg',
      width: 1,
      height: 1,
    })
    await act(async () => void result.current(url => (places[place] = url)))
  }
  for (const url of ['1.jpg', '2.jpg']) await act(async () => answers.at(-1)!(url))
  expect(places).toEqual({store: '1.jpg', licence: '2.jpg'})

  await act(async () => answers.at(-1)!(''))
  expect(places.shelf).toBeUndefined()
  expect(fail).toHaveBeenCalledTimes(1)
})
