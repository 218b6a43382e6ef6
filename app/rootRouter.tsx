import {
  CommonActions,
  createNavigationContainerRef,
  DefaultTheme,
  NavigationContainer,
  type NavigationState,
  type PartialState,
} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {color} from '@/components/theme'
import {phone} from '@/core/device/phone'
import {isAndroid} from '@/core/platform'
import {type Routes, tabNames} from '@/screens/routes'
import {MyTabs} from './MyTabs'
import {getScreen, stackNames} from './screens'

const Stack = createNativeStackNavigator<Routes>()
const navigation = createNavigationContainerRef<Routes>()

phone.open = (name, params) => navigation.dispatch(CommonActions.navigate(name, params))

type State = NavigationState | PartialState<NavigationState>

/** How often one can go back: over the open screens, then to the first tab. */
const stepsBack = ({index = 0, routes}: State) =>
  index + (routes[0]?.state?.history?.length ?? 1) - 1

/**
 * An address says how often one can go back and nothing else. So the browser's Back pops a screen,
 * also after several have closed at once, parameters keep their callbacks, and a reload starts at
 * home.
 */
const linking = {
  prefixes: [],
  // Phones would hold the first screen back until they know which link has opened the app.
  getInitialURL: () => null,
  getPathFromState: (state: State) => (stepsBack(state) > 0 ? `/?${stepsBack(state)}` : '/'),
  // The browser still knows addresses from before a reload; they change nothing.
  getStateFromPath: () => navigation.current?.getRootState() as never,
}

const theme = {...DefaultTheme, colors: {...DefaultTheme.colors, primary: color.brand}}

/**
 * `navigate` goes back to a route that is open, and reaches the tabs from everywhere. Going back
 * closes the screen that asks for it and no other: it may ask late, or twice.
 */
function goBackOrOpen<Action extends {type: string; payload?: object}>(
  action: Action,
  stack: string,
): Action {
  if (action.type === 'GO_BACK' || action.type === 'POP') return {...action, target: stack}
  if (action.type !== 'NAVIGATE') return action
  const {name, params} = action.payload as {name: string; params?: object}
  const target = tabNames.includes(name as never)
    ? {name: 'MyTabs', params: {screen: name, params}}
    : action.payload
  return {...action, payload: {...target, pop: true}}
}

export function RootRouter() {
  return (
    <NavigationContainer
      ref={navigation}
      linking={linking}
      theme={theme}
      documentTitle={{formatter: () => '筵络通'}}
    >
      <Stack.Navigator
        initialRouteName="MyTabs"
        screenOptions={{headerShown: false, animation: isAndroid ? 'none' : 'default'}}
        UNSTABLE_router={original => ({
          getStateForAction: (state, action, options) =>
            original.getStateForAction(state, goBackOrOpen(action, state.key), options),
        })}
      >
        <Stack.Screen name="MyTabs" component={MyTabs} options={{title: 'MyTabs'}} />
        {stackNames.map(name => (
          <Stack.Screen key={name} name={name} getComponent={() => getScreen(name)} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  )
}
