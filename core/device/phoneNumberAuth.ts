import {hear, native} from './phone'

/**
 * How a one-key login went: a six-digit code, of which `useOneKeyLogin` tells the meaning, with the
 * number's token where there is one.
 */
export interface AuthResult {
  code: string
  token?: string
}

/** A control of the one-key page that was tapped. */
interface Click {
  code: string
}

const name = 'RNPhoneNumberAuth'

/** Its page tells how the login goes by the events below. */
export interface PhoneNumberAuth {
  /** Answers "true" when the service is ready; missing where the phone has none. */
  init?(options: {secretKey: string}, callback: (answer: string) => void): void
  getLoginToken(isWechatInstalled: boolean): void
  quitLoginPage(): void
  hideLoginLoading(): void
  accelerateLoginPage(): void
}

const service = native<PhoneNumberAuth>(name, {init: (_, callback) => callback('false')})

/** Some versions of the native part send their records as JSON text. */
const hearRecord = <Event>(event: string, handler: (event: Event) => void) =>
  hear<Event | string>(name, event, record =>
    handler(typeof record === 'string' ? JSON.parse(record) : record),
  )

/** The login with the phone's own number, on a native page that comes up over the app. */
export const RNPhoneNumberAuth = {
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

  addPhoneNumberAuthListener: (handler: (result: AuthResult) => void) =>
    hearRecord('RNPhoneNumberAuthEvent', handler),
  addUiClickListener: (handler: (click: Click) => void) =>
    hearRecord('RNPhoneNumberAuthUIClickEvent', handler),
  AccelerateListener: (handler: (result: AuthResult) => void) =>
    hearRecord('RNPhoneNumberAuthAccelerateEvent', handler),
}
