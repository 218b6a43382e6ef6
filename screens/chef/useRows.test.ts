import {act, renderHook} from '@testing-library/react-native'
import {useRows, valuesOf} from './useRows'

test('what comes late finds its row wherever that stands by then, or none', () => {
  const {result: rows} = renderHook(() => useRows({photo: '', text: ''}))
  act(() => {
    rows.current.add()
    rows.current.add()
  })
  const [first, second, third] = rows.current.list.map(({key}) => key)
  act(() => {
    rows.current.remove(first)
    rows.current.remove(third)
    rows.current.add()
    rows.current.change(second, {photo: 'second.jpg'})
    rows.current.change(third, {photo: 'third.jpg'})
  })
  expect(valuesOf(rows.current)).toEqual([
    {photo: 'second.jpg', text: ''},
    {photo: '', text: ''},
  ])
})
