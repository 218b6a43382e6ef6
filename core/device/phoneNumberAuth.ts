import {DeviceEventEmitter, NativeEventEmitter, NativeModules} from 'react-native'
import {choose} from '../dialogs'
import {maskPhone} from '../texts'
import {phone} from './phone'

/** How a one-key login went: a six-digit code, with the number's token where there is one. */
export interface AuthResult {
  code: string
  token?: string
}

/** A control of the one-key page that was tapped. */
interface Click {
  code: string
}

interface Service {
  /** Missing where the phone has no such service. */
  init?(options: {secretKey: string}, callback: (answer: string) => void): void
  getLoginToken(isWechatInstalled: boolean): void
  quitLoginPage(): void
  hideLoginLoading(): void
  accelerateLoginPage(): void
}

const resultEvent = 'RNPhoneNumberAuthEvent'
const clickEvent = 'RNPhoneNumberAuthUIClickEvent'

const standIn: Service = {
  init: (_, callback) => callback(String(phone.oneKey.isReady)),
  async getLoginToken(isWechatInstalled) {
    phone.note('oneKey', 'getLoginToken', isWechatInstalled)
    const {isReady, number} = phone.oneKey
    if (!isReady) return
    const report = (result: AuthResult) => DeviceEventEmitter.emit(resultEvent, result)
    if (!number) return report({code: '600007'})
    const login = `${maskPhone(number)} 一键登录`
    const ways = [login, '其他登录方式', ...(isWechatInstalled ? ['微信登录'] : []), '登录失败']
    const way = await choose('模拟一键登录', ways)
    if (way === login) report({code: '600000', token: number})
    else if (way === '微信登录') DeviceEventEmitter.emit(clickEvent, {code: 'WechatLoginBtnClick'})
    else if (way === '其他登录方式') report({code: '700001'})
    else report({code: way ? '600011' : '700000'})
  },
  quitLoginPage: () => phone.note('oneKey', 'quitLoginPage'),
  hideLoginLoading: () => phone.note('oneKey', 'hideLoginLoading'),
  accelerateLoginPage: () => phone.note('oneKey', 'accelerateLoginPage'),
}

const native: Service | undefined = NativeModules.RNPhoneNumberAuth
const service = native ?? standIn
const events = native ? new NativeEventEmitter(NativeModules.RNPhoneNumberAuth) : DeviceEventEmitter

/** Some versions of the native part send their records as JSON text. */
const hear = <Event>(name: string, handler: (event: Event) => void) =>
  events.addListener(name, (event: Event | string) =>
    handler(typeof event === 'string' ? JSON.parse(event) : event),
  )

/** The login with the phone's own number, on a native page that comes up over the app. */
export const RNPhoneNumberAuth = {
  /** Answers "true" when the service is ready. */
  init(secretKey: string, callback: (answer: string) => void) {
    if (service.init) service.init({secretKey}, callback)
    else callback('false')
  },
  /** Opens the page; its outcome arrives as events. */
  getLoginToken: (isWechatInstalled: boolean) => service.getLoginToken(isWechatInstalled),
  quitLoginPage: () => service.quitLoginPage(),
  hideLoginLoading: () => service.hideLoginLoading(),
  /** Prepares the page, so that it comes up faster. */
  accelerateLoginPage: () => service.accelerateLoginPage(),

  addPhoneNumberAuthListener: (handler: (result: AuthResult) => void) => hear(resultEvent, handler),
  addUiClickListener: (handler: (click: Click) => void) => hear(clickEvent, handler),
  AccelerateListener: (handler: (result: AuthResult) => void) =>
    hear('RNPhoneNumberAuthAccelerateEvent', handler),
}
