import {useEffect, useEffectEvent, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {WebPageProps} from './WebPage'

/** A phone lays a page that doesn't speak of its viewport out this wide and then makes it fit. */
const desktopWidth = 980

/** A frame of an origin of its own: the page's scripts run, but reach nothing of the app. */
export function WebPage(props: WebPageProps) {
  const {source, script, onMessage, scrollEnabled = true, style = {flex: 1}} = props
  const frame = useRef<HTMLIFrameElement>(null)
  const [width, setWidth] = useState(0)
  const hear = useEffectEvent((text: string) => onMessage?.(text))

  useEffect(() => {
    const listen = ({source: sender, data}: MessageEvent) => {
      if (sender === frame.current?.contentWindow && typeof data === 'string') hear(data)
    }
    addEventListener('message', listen)
    return () => removeEventListener('message', listen)
  }, [])

  const html = 'html' in source ? source.html : undefined
  const isScaled = html !== undefined && !/<meta[^>]+viewport/i.test(html)
  const scale = isScaled ? width / desktopWidth : 1
  return (
    <View
      style={[styles.room, style]}
      onLayout={({nativeEvent}) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <iframe
          // A frame that changes its page gives the browser's Back one more step.
          key={html}
          ref={frame}
          title="网页"
          scrolling={scrollEnabled ? undefined : 'no'}
          sandbox="allow-scripts allow-forms allow-popups"
          {...('html' in source ? {srcDoc: bridge(script) + source.html} : {src: source.uri})}
          style={{
            position: 'absolute',
            border: 0,
            background: '#fff',
            width: width / scale,
            height: `${100 / scale}%`,
            transform: `scale(${scale})`,
            transformOrigin: '0 0',
          }}
        />
      )}
    </View>
  )
}

/** Gives the page the phone's way to answer, and runs the script when it has loaded. */
const bridge = (script = '') => `<script>
window.ReactNativeWebView = {postMessage: text => parent.postMessage(String(text), '*')}
addEventListener('load', () => {${script}})
</script>`

const styles = StyleSheet.create({
  room: {overflow: 'hidden'},
})
