import Provider from '@ant-design/react-native/lib/provider'
import {useFonts} from 'expo-font'
import {StatusBar} from 'expo-status-bar'
import {StyleSheet} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context'
import {ActionSheet} from '@/components/ActionSheet'
import {iconFonts} from '@/components/Icon'
import {color, font, radius} from '@/components/theme'
import {Initializer} from '@/core/device/map'
import {updateBundle} from '@/core/device/updates'
import {wechat} from '@/core/device/wechat'
import {useEvent} from '@/core/events'
import {isAndroid} from '@/core/platform'
import {settings} from '@/core/settings'
import './connect'
import {RootRouter} from './rootRouter'

const fonts = {...iconFonts, antoutline: require('@/assets/fonts/antoutline.ttf')}

/** The app's look for the toolkit's messages and questions. */
const theme = {
  color_text_base: color.text,
  color_link: color.brand,
  modal_font_size_heading: font.l,
  modal_button_font_size: font.l,
  radius_sm: radius.m,
  radius_md: radius.l,
}

/** The root of the app. Nothing outside it is touched before the user's consent. */
export function Container() {
  // Screens don't wait for the icons' fonts: an icon appears when its font has come.
  useFonts(fonts)
  useEvent('agree_private_license', setUpOutsideServices)
  return (
    <GestureHandlerRootView style={styles.root}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider theme={theme}>
          <StatusBar style="light" />
          <RootRouter />
          <ActionSheet />
        </Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

/** None waits for another, and none that fails is worth a word to the user. */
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
