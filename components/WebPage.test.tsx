import {fireEvent, render, screen} from '@testing-library/react-native'
import {WebView} from 'react-native-webview'
import {WebPage} from './WebPage'

jest.mock('react-native-webview', () => ({WebView: jest.fn()}))
const view = jest.mocked(WebView as unknown as (props: WebView['props']) => React.ReactNode)

test('a page that can’t be loaded can be asked for again', () => {
  view.mockImplementationOnce(({renderError}) => renderError!('net', -2, 'ERR_NAME_NOT_RESOLVED'))
  render(<WebPage source={{uri: 'https://…'}} />)
  fireEvent.press(screen.getByText('加载失败，点击重试'))
  expect(screen.queryByText('加载失败，点击重试')).toBeNull()
})

test.each([
  [undefined, 'software'],
  // Nothing would show of what is higher than the screen.
  [false, 'none'],
])('with scrollEnabled %s Android draws it in the layer "%s"', (scrollEnabled, layer) => {
  render(<WebPage source={{html: '…'}} scrollEnabled={scrollEnabled} />)
  expect(view.mock.lastCall![0]).toMatchObject({androidLayerType: layer})
})
