import {useState} from 'react'
import {px2dp, screenW} from './metrics'
import {WebPage} from './WebPage'

/** The page is laid out 980 wide, so what it reports shrinks when it shows. */
const scale = Math.max(0.4, screenW / 980)

const reportHeight = `setTimeout(() => {
  const height = document.body.scrollHeight
  ReactNativeWebView.postMessage(JSON.stringify({type: 'setHeight', height}))
}, 150); true`

/** A description that the server sends as HTML, as high as its text and pictures. */
export function HtmlPage({html}: {html: string}) {
  const [height, setHeight] = useState(px2dp(500))
  const hear = (text: string) => {
    const reported = heightIn(text)
    if (reported) setHeight(reported * scale)
  }
  return <WebPage source={{html}} script={reportHeight} onMessage={hear} style={{height}} />
}

/** The page's own scripts can send anything, too. */
function heightIn(text: string): number | undefined {
  try {
    const {type, height} = JSON.parse(text) ?? {}
    return type === 'setHeight' && Number.isFinite(height) && height > 0 ? height : undefined
  } catch {
    return undefined
  }
}
