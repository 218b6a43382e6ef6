import {FlashList} from '@shopify/flash-list'
import {render} from '@testing-library/react-native'
import {PagedList} from './PagedList'
import type {Paged} from './usePaged'

jest.mock('@shopify/flash-list', () => ({FlashList: jest.fn(() => null)}))

type Row = {id: number} | null

test.each([
  ['by its id', undefined],
  ['by a key of its own', (row: Row) => `no. ${row!.id}`],
])('a row that something new has pushed onto the next page shows once, %s', (_, keyExtractor) => {
  const [a, b, c] = [{id: 2}, {id: 1}, {id: 0}]
  // One that can't be read takes nothing along.
  const rows = [a, b, null, b, c]
  const list = {rows} as Paged<Row>
  render(<PagedList list={list} row={() => null} keyExtractor={keyExtractor} />)
  const {data} = jest.mocked(FlashList).mock.lastCall![0]
  expect(data).toEqual([a, b, null, c])
})
