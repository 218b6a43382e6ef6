import {useState} from 'react'
import {screenW} from './metrics'
import {WebPage, type WebPageProps} from './WebPage'

interface MyWebViewProps extends Omit<WebPageProps, 'script'> {
  /** False: it stays as high as `defaultHeight`. */
  autoHeight?: boolean
  /** Until the page has told its own. */
  defaultHeight?: number
  /** The window's unless given. */
  width?: number
}

/**
 * Tells the height that the page needs as it shows: one that doesn't speak of its viewport is laid
 * out wider and then made to fit. Pictures may come after the first look.
 */
const reportHeight = (width: number) => `(() => {
  const report = () => {
    const {documentElement: root, body} = document
    const height = Math.max(
      root.clientHeight, root.scrollHeight, body.clientHeight, body.scrollHeight,
    )
    ReactNativeWebView.postMessage(String(Math.ceil((height * ${width}) / root.clientWidth)))
  }
  report()
  addEventListener('load', report)
})(); true`

/** A page that is as high as what it holds, so that it scrolls with what stands around it. */
export function MyWebView(props: MyWebViewProps) {
  const {autoHeight = true, defaultHeight, scrollEnabled = false, onMessage, style, ...page} = props
  const width = props.width || screenW
  const [webViewHeight, setWebViewHeight] = useState(defaultHeight)
  const hear = (text: string) => {
    // The page's own scripts can send anything, too.
    const height = parseInt(text, 10)
    if (!Number.isNaN(height)) setWebViewHeight(height)
    onMessage?.(text)
  }
  return (
    <WebPage
      {...page}
      script={reportHeight(width)}
      onMessage={hear}
      scrollEnabled={scrollEnabled}
      style={[{width}, style, {height: autoHeight ? webViewHeight : defaultHeight}]}
    />
  )
}
