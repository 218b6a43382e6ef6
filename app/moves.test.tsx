import {createBottomTabNavigator} from '@react-navigation/bottom-tabs'
import {NavigationContainer, type NavigationProp, useRoute} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, render} from '@testing-library/react-native'
import {useEffect} from 'react'
import type {Routes} from '@/screens/routes'
import {navigation as root, stackRules, tabRules} from './moves'

jest.useFakeTimers()

const Stack = createNativeStackNavigator()
const Tab = createBottomTabNavigator()

type Own = NavigationProp<Routes> & {
  pop: (count?: number) => void
  popToTop: () => void
  replace: (name: string) => void
}
/** Each screen's own `navigation`, which it may still use when it has closed. */
let screens: Record<string, Own> = {}
function Page({navigation}: {navigation: object}) {
  const {name} = useRoute()
  useEffect(() => void (screens[name] = navigation as Own), [name, navigation])
  return null
}

const Tabs = () => (
  <Tab.Navigator UNSTABLE_router={tabRules}>
    {['HomeTab', 'Banquet', 'MyTab'].map(name => (
      <Tab.Screen key={name} name={name} component={Page} />
    ))}
  </Tab.Navigator>
)

/** The open screens; the first one is the tab. */
function open(): string {
  const [{state: tabs}, ...others] = root.getRootState()!.routes
  return [tabs!.routes[tabs!.index!], ...others].map(({name}) => name).join(' ')
}

const go = (move: () => void) =>
  act(() => {
    move()
    jest.runAllTimers()
  })

/** Opens screens one on another. */
function start(...names: string[]) {
  screens = {}
  render(
    <NavigationContainer ref={root}>
      <Stack.Navigator UNSTABLE_router={stackRules}>
        <Stack.Screen name="MyTabs" component={Tabs} />
        {['Address', 'EditAddress', 'MapViewSelect', 'Bill'].map(name => (
          <Stack.Screen key={name} name={name} component={Page} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  )
  for (const name of names) go(() => root.navigate(name as never))
}

type Case = [what: string, opened: string[], move: () => void, expected: string]

/** A list, its editor, and a picker on the editor. */
const picking = ['Address', 'EditAddress', 'MapViewSelect']

test.each<Case>([
  [
    'a screen under another one',
    picking,
    () => screens.EditAddress.navigate('Bill'),
    'HomeTab Address EditAddress MapViewSelect',
  ],
  [
    'a tab that has been left',
    ['MyTab', 'Banquet'],
    () => {
      screens.MyTab.navigate('Bill')
      screens.MyTab.navigate('HomeTab')
    },
    'Banquet',
  ],
  [
    'a screen that has closed',
    ['Address', 'EditAddress', 'Address'],
    () => {
      const {EditAddress} = screens
      EditAddress.navigate('Bill')
      EditAddress.replace('Bill')
      EditAddress.goBack()
      EditAddress.pop(2)
      EditAddress.popToTop()
    },
    'HomeTab Address',
  ],
])('%s does not take the user along', (_, opened, move, expected) => {
  start(...opened)
  go(move)
  expect(open()).toBe(expected)
})

test.each<Case>([
  [
    'replaces itself under a picker',
    picking,
    () => screens.EditAddress.replace('Bill'),
    'HomeTab Address Bill MapViewSelect',
  ],
  [
    'closes under a picker, with the one below',
    picking,
    () => screens.EditAddress.pop(2),
    'HomeTab MapViewSelect',
  ],
  [
    'closes once, however often it asks',
    picking,
    () => {
      screens.MapViewSelect.goBack()
      screens.MapViewSelect.goBack()
    },
    'HomeTab Address EditAddress',
  ],
  [
    'navigates in the callback of a picker that closes next',
    picking,
    () => {
      screens.EditAddress.navigate('Bill')
      screens.MapViewSelect.goBack()
    },
    'HomeTab Address EditAddress Bill',
  ],
  [
    'navigates in the callback of a picker that has just closed',
    picking,
    () => {
      screens.MapViewSelect.goBack()
      screens.EditAddress.navigate('Bill')
    },
    'HomeTab Address EditAddress Bill',
  ],
  [
    'closes with two others and opens a list',
    picking,
    () => {
      screens.MapViewSelect.pop(3)
      screens.MapViewSelect.navigate('Bill')
    },
    'HomeTab Bill',
  ],
  [
    'goes to a tab and opens a list over it',
    picking,
    () => {
      screens.MapViewSelect.navigate('MyTab')
      screens.MapViewSelect.navigate('Bill')
    },
    'MyTab Bill',
  ],
])('a screen %s', (_, opened, move, expected) => {
  start(...opened)
  go(move)
  expect(open()).toBe(expected)
})
