import {useState} from 'react'
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native'
import {WebView} from 'react-native-webview'
import {Retry} from './Retry'
import {color} from './theme'

export interface WebPageProps {
  source: {uri: string} | {html: string}
  /** Runs in the page after it has loaded; `ReactNativeWebView.postMessage(text)` answers. */
  script?: string
  onMessage?: (text: string) => void
  /** False: the page shows as much as it has room for. */
  scrollEnabled?: boolean
  /** Fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>
}

export function WebPage(props: WebPageProps) {
  const {source, script, onMessage, scrollEnabled, style = {flex: 1}} = props
  const [attempt, setAttempt] = useState(0)
  return (
    <View style={style}>
      <WebView
        key={attempt}
        source={source}
        // Its own says in English which error the phone met.
        renderError={() => (
          <View style={styles.lost}>
            <Retry again={() => setAttempt(attempt + 1)} />
          </View>
        )}
        originWhitelist={['*']}
        injectedJavaScript={script}
        onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
        scrollEnabled={scrollEnabled}
        // A page that shows whole lets a finger scroll what stands around it, and may be larger than
        // the screen: Android would draw nothing of that in a software layer.
        nestedScrollEnabled={scrollEnabled}
        androidLayerType={scrollEnabled === false ? 'none' : 'software'}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  lost: {...StyleSheet.absoluteFill, backgroundColor: color.page},
})
