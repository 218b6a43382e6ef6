import {FlashList} from '@shopify/flash-list'
import {render} from '@testing-library/react-native'
import {PagedList} from './PagedList'
import type {Paged} from './usePaged'

jest.mock('@shopify/flash-list', () => ({FlashList: jest.fn(() => null)}))

test('a row that something new has pushed onto the next page shows once', () => {
  const [a, b, c] = [{id: 2}, {id: 1}, {id: 0}]
  // One that can't be read takes nothing along.
  const rows = [a, b, null, b, c]
  render(<PagedList list={{rows} as Paged<{id: number} | null>} row={() => null} />)
  const {data} = jest.mocked(FlashList).mock.lastCall![0]
  expect(data).toEqual([a, b, null, c])
})
