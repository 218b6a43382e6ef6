import {StatusBar} from 'expo-status-bar'
import {StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {
  initialWindowMetrics,
  SafeAreaProvider,
  useSafeAreaInsets,
} from 'react-native-safe-area-context'
import {bars} from '@/components/bars'
import {Initializer} from '@/core/device/map'
import {updateBundle} from '@/core/device/updates'
import {wechat} from '@/core/device/wechat'
import {useEvent} from '@/core/events'
import {isAndroid} from '@/core/platform'
import {settings} from '@/core/settings'
import './connect'
import {RootRouter} from './rootRouter'

/** The root of the app. Nothing outside it is touched before the user's consent. */
export function Container() {
  useEvent('agree_private_license', setUpOutsideServices)
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <StatusBar style="light" />
        <App />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

/** Stands where the bars are known. What screens are made of loads now and measures itself by them. */
function App() {
  const insets = useSafeAreaInsets()
  bars.current ??= insets
  return <RootRouter />
}

/** They start side by side, and the user doesn't hear of a failure. */
function setUpOutsideServices() {
  const log = (error: unknown) => console.debug('not set up:', error)
  wechat.register(settings.wechat.appId).catch(log)
  // On Android the home tab sets the map up, together with its privacy consent.
  if (!isAndroid) Initializer.init(settings.map.iosKey).catch(log)
  updateBundle().catch(log)
}

const styles = StyleSheet.create({
  root: {flex: 1},
})
