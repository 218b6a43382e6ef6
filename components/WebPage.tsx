import {type StyleProp, View, type ViewStyle} from 'react-native'
import {WebView} from 'react-native-webview'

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
  return (
    <View style={style}>
      <WebView
        source={source}
        originWhitelist={['*']}
        injectedJavaScript={script}
        onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
        scrollEnabled={scrollEnabled}
        nestedScrollEnabled
        androidLayerType="software"
      />
    </View>
  )
}
