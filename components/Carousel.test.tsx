import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {ScrollView, Text} from 'react-native'
import {Carousel} from './Carousel'
import {screenW} from './metrics'

jest.useFakeTimers()
const scrollTo = jest.mocked(ScrollView.prototype.scrollTo)

const pages = (...names: string[]) => (
  <Carousel style={{height: 100}} every={2000}>
    {names.map(name => (
      <Text key={name}>{name}</Text>
    ))}
  </Carousel>
)
const happen = (...events: string[]) => {
  for (const event of events) fireEvent(screen.UNSAFE_getByType(ScrollView), event)
}
const wait = () => act(() => jest.advanceTimersByTime(5000))

test('pages don’t turn by themselves under a finger, whose touch Android ends when it drags', () => {
  render(pages('一', '二'))
  happen('touchStart', 'touchCancel', 'scrollBeginDrag')
  scrollTo.mockClear()
  wait()
  expect(scrollTo).not.toHaveBeenCalled()
  happen('scrollEndDrag')
  wait()
  expect(scrollTo).toHaveBeenCalled()
})

test('pages that come late begin with the first once they are laid out', () => {
  render(pages()).rerender(pages('一', '二', '三'))
  scrollTo.mockClear()
  happen('contentSizeChange')
  expect(scrollTo.mock.calls).toEqual([[{x: screenW, animated: false}]])
})
