import {CommonActions, DefaultTheme, NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {useEffect} from 'react'
import {OverScreens} from '@/components/OverScreens'
import {pauseTaps} from '@/components/TapPause'
import {color} from '@/components/theme'
import {useWindows} from '@/components/useWindow'
import {isWindowOpen, watchWindows} from '@/core/back'
import {hearBackKey, leadBrowserBack} from '@/core/device/back'
import {phone} from '@/core/device/phone'
import {closeQuestions, toast, watchScreens} from '@/core/dialogs'
import {isAndroid} from '@/core/platform'
import type {Routes} from '@/screens/routes'
import {MyTabs} from './MyTabs'
import {navigation, stackRules} from './moves'
import './quietWarning'
import {SafeScreen} from './SafeScreen'
import {getScreen, stackNames} from './screens'

const Stack = createNativeStackNavigator<Routes>()

if (phone) {
  phone.open = (name, params) => navigation.dispatch(CommonActions.navigate(name, params))
}

/** How often one can go back: over the open screens, then to the first tab; or out of a window. */
function stepsBack(): number {
  const {index = 0, routes: [tabs] = []} = navigation.getRootState() ?? {}
  return Math.max(index + (tabs?.state?.history?.length ?? 1) - 1, isWindowOpen() ? 1 : 0)
}
const followSteps = leadBrowserBack(stepsBack, () => navigation.goBack())
watchWindows(followSteps)

watchScreens(() => navigation.getCurrentRoute()?.key)

/** Whether the stack or the tabs hold a screen, in front or below. */
function isOpen(screen: string): boolean {
  const {routes = []} = navigation.getRootState() ?? {}
  return routes.some(
    ({key, state}) => key === screen || state?.routes.some(tab => tab.key === screen),
  )
}

function changeScreen() {
  closeQuestions(isOpen)
  followSteps()
  toast.changeScreen()
  pauseTaps()
}

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, primary: color.brand}}

export function RootRouter() {
  // The newest listener is asked first: this one comes before the navigator's.
  useEffect(hearBackKey, [])
  // A swipe is an iPhone's Back, but leaves the screen together with its window. Android knows none,
  // and needn't draw the navigator anew for each window.
  const canSwipe = useWindows(({count}) => isAndroid || count === 0)
  return (
    <NavigationContainer
      ref={navigation}
      onStateChange={changeScreen}
      theme={theme}
      documentTitle={{formatter: () => '筵络通'}}
    >
      <Stack.Navigator
        initialRouteName="MyTabs"
        screenOptions={{
          headerShown: false,
          animation: isAndroid ? 'none' : 'default',
          // Newer iPhones would go back when a finger moves a map, a zoomed picture or an open row.
          fullScreenGestureEnabled: false,
          gestureEnabled: canSwipe,
        }}
        screenLayout={props => <SafeScreen {...props} />}
        UNSTABLE_router={stackRules}
      >
        <Stack.Screen name="MyTabs" component={MyTabs} options={{title: 'MyTabs'}} />
        {stackNames.map(name => (
          <Stack.Screen
            key={name}
            name={name}
            getComponent={() => getScreen(name)}
            // Who opens a screen may leave its parameters out.
            initialParams={{}}
          />
        ))}
      </Stack.Navigator>
      <OverScreens />
    </NavigationContainer>
  )
}
