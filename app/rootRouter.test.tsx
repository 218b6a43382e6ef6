import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ScreenStackItem} from 'react-native-screens'
import {confirm} from '@/core/dialogs'
import {navigation} from './moves'
import {RootRouter} from './rootRouter'

jest.mock('./MyTabs', () => {
  const {Dialog} = jest.requireActual('@/components/Dialog')
  return {MyTabs: () => Dialog({visible: true})}
})

test('an iPhone’s swipe back leaves no page on which a window is open', () => {
  render(<RootRouter />)
  const canSwipe = () => screen.UNSAFE_getAllByType(ScreenStackItem).at(-1)!.props.gestureEnabled
  expect(canSwipe()).toBe(false)
  // The window below is of no concern to what covers it.
  act(() => navigation.navigate('JoinUs'))
  expect(canSwipe()).toBe(true)
  act(() => void confirm({title: '提示', message: '', verb: '删除'}))
  expect(canSwipe()).toBe(false)
  fireEvent.press(screen.getByText('取消'))
  expect(canSwipe()).toBe(true)
})
