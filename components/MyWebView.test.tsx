import {act, render} from '@testing-library/react-native'
import {StyleSheet} from 'react-native'
import {MyWebView} from './MyWebView'
import type {WebPageProps} from './WebPage'

let page: WebPageProps
jest.mock('./WebPage', () => ({
  WebPage(props: WebPageProps) {
    page = props
    return null
  },
}))

const heightNow = () => StyleSheet.flatten(page.style)?.height

test('is as high as the page says, and believes nothing but numbers', () => {
  const onMessage = jest.fn()
  render(<MyWebView source={{html: ''}} defaultHeight={300} onMessage={onMessage} />)
  expect(heightNow()).toBe(300)
  const messages = ['1200', 'ready', ' 523.7', '{"height": 9}', '640px']
  const heights = messages.map(message => {
    act(() => page.onMessage!(message))
    return heightNow()
  })
  expect(heights).toEqual([1200, 1200, 523, 523, 640])
  expect(onMessage.mock.calls.flat()).toEqual(messages)
})

test('keeps its height where it is told to', () => {
  render(<MyWebView source={{html: ''}} defaultHeight={300} autoHeight={false} />)
  act(() => page.onMessage!('1200'))
  expect(heightNow()).toBe(300)
})
