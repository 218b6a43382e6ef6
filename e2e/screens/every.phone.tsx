import {act, render, screen, waitFor} from '@testing-library/react-native'
import {format} from 'node:util'
import {Image} from 'react-native'
import type {ReactTestInstance} from 'react-test-renderer'
import {Container} from '@/app/Container'
import '@/app/entry'
import {navigation} from '@/app/moves'
import {SafeScreen} from '@/app/SafeScreen'
import {locate} from '@/core/device/map'
import {StorageUtil} from '@/core/StorageUtil'
import {restoreSession} from '@/models/restoreLogin'
import {isTab} from '@/screens/routes'
import {samplePhones} from '@/server/accounts/samples'
import {testPlatform} from '@/server/testPlatform'
import {type Opening, openings} from './openings'

// The system below the app, where the libraries' own stand-ins are missing or don't answer.
jest.mock('expo-location', () => ({getForegroundPermissionsAsync: async () => ({granted: true})}))
jest.mock('react-native-safe-area-context', () => {
  return require('react-native-safe-area-context/jest/mock').default
})
jest.mock('react-native-webview', () => ({WebView: 'WebView'}))
jest.spyOn(Image, 'getSize').mockImplementation((_, hear) => hear(320, 240))

// Here nobody taps: what openings do in a browser's page is left out.
jest.mock('../walk', () => ({}))

const {app, world, as} = testPlatform()
let underWay = 0
let lastAnswer = 0
globalThis.fetch = async (url, options) => {
  underWay += 1
  try {
    return await app.request(url as string, options)
  } finally {
    underWay -= 1
    lastAnswer = Date.now()
  }
}

const errors: string[] = []
console.error = (...texts) => errors.push(format(...texts).slice(0, 300))

const viewsIn = (part: ReactTestInstance) => part.findAll(({type}) => typeof type === 'string')

const textsIn = ({children}: ReactTestInstance) =>
  children.filter(child => typeof child === 'string')

/** More than a title and icons, which are letters of no language. */
const isContent = (view: ReactTestInstance) =>
  /Image|TextInput|WebView/.test(String(view.type)) ||
  (view.props.accessibilityRole !== 'header' && /[\p{L}\d]/u.test(textsIn(view).join()))

const isField = ({type, props}: ReactTestInstance) =>
  String(type) === 'TextInput' && props.editable !== false

const isPressable = ({props}: ReactTestInstance) => props.onClick !== undefined

/** What is plainly wrong with what shows. Some of it passes while a screen loads. */
function faultsNow(): string[] {
  const faults = new Set<string>()
  if (underWay > 0 || Date.now() - lastAnswer < 50) faults.add('still loads')
  for (const view of viewsIn(screen.root)) {
    const type = String(view.type)
    const isRefreshing = view.props.refreshControl?.props.refreshing
    if (type === 'ActivityIndicator' || isRefreshing) faults.add('keeps its loading sign')
    for (const text of textsIn(view)) {
      if (type !== 'Text') faults.add(`has "${text}" outside of a Text`)
      if (text.includes('加载失败')) faults.add(`says "${text}"`)
    }
  }
  const front = viewsIn(screen.UNSAFE_getAllByType(SafeScreen).at(-1)!)
  if (!front.some(isContent)) faults.add('is empty')
  const fields = front.filter(isField)
  for (const {props} of fields) {
    if (props.multiline && props.numberOfLines) faults.add('has a field that cuts off its text')
  }
  for (const scroller of front.filter(({type}) => String(type) === 'RCTScrollView')) {
    const {horizontal, keyboardShouldPersistTaps, automaticallyAdjustKeyboardInsets} =
      scroller.props
    const views = viewsIn(scroller)
    if (fields.length > 0 && !keyboardShouldPersistTaps && views.some(isPressable)) {
      faults.add('takes the first tap beside a field for itself')
    }
    if (!horizontal && !automaticallyAdjustKeyboardInsets && views.some(isField)) {
      faults.add('has a field that the keyboard covers')
    }
  }
  return [...faults]
}

// The played phone looks for its place until somebody has heard of it.
afterAll(locate)

for (const [route, lines] of Object.entries(openings)) {
  for (const {as: visitor, params, title = ''} of [lines as Opening].flat()) {
    test(`${visitor} opens ${route} ${title}`, async () => {
      if (visitor !== '游客') as(visitor)
      await StorageUtil.saveString('token', {...samplePhones, 游客: ''}[visitor])
      await StorageUtil.saveString('agreeUserLicenseV6100', 'agree')
      await restoreSession()
      errors.length = 0

      const record = typeof params === 'function' ? params(world) : params
      const target = isTab(route)
        ? {name: 'MyTabs', params: {screen: route, params: record}}
        : {name: route, params: record}
      render(<Container />)
      act(() => navigation.reset({routes: [target as never]}))
      lastAnswer = Date.now()
      await waitFor(() => errors.length > 0 || expect(faultsNow()).toEqual([]), {timeout: 10_000})
      expect(errors).toEqual([])
    })
  }
}
