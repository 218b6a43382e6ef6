import {type StyleProp, View, type ViewStyle} from 'react-native'
import {WebView} from 'react-native-webview'

export interface WebPageProps {
  source: {uri: string} | {html: string}
  /** Runs in the page after it has loaded; `ReactNativeWebView.postMessage(text)` answers. */
  script?: string
  onMessage?: (text: string) => void
  /** Fills its parent unless this says otherwise. */
  style?: StyleProp<ViewStyle>
}

export function WebPage({source, script, onMessage, style = {flex: 1}}: WebPageProps) {
  return (
    <View style={style}>
      <WebView
        source={source}
        originWhitelist={['*']}
        injectedJavaScript={script}
        onMessage={({nativeEvent}) => onMessage?.(nativeEvent.data)}
        nestedScrollEnabled
        androidLayerType="software"
      />
    </View>
  )
}
