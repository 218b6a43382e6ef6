import {DeviceEventEmitter} from 'react-native'
import {choose, toast} from '../dialogs'
import {changeOs, type Os, os} from '../platform'
import {settings} from '../settings'
import {maskPhone} from '../texts'
import type {LocationService, Point} from './map'
import type {Payment} from './payment'
import type {PermissionAnswer} from './permissions'
import type {PhoneNumberAuth} from './phoneNumberAuth'
import type {WeChat} from './wechat'

interface Handover {
  service: string
  operation: string
  argument?: unknown
}

/**
 * The switches of the played phone. They can be reached as `globalThis.phone`, so that tests and the
 * curious see every outcome.
 */
export const phone = {
  /** Set to "android" or "ios" to see the other phone; the page starts again. */
  get os() {
    return os
  },
  set os(next: Os) {
    if (next !== os) changeOs(next)
  },
  /** What a permission's state is, and what the user answers when asked. */
  permissions: {} as Record<string, {state: PermissionAnswer; answer: PermissionAnswer}>,
  /** Where the phone stands, in the map provider's coordinates; nowhere: no fix ever comes. */
  position: {
    latitude: settings.defaultPlace.latitude,
    longitude: settings.defaultPlace.longitude,
  } as Point | undefined,
  wechat: {
    isInstalled: true,
    /** The authorisation's code, or the message of its failure. */
    authorisation: {code: 'wechat-new'} as {code: string} | {error: string},
  },
  /** The login with the phone's own number; without a number there is no SIM card. */
  oneKey: {isReady: false, number: '13800000001' as string | undefined},
  /** "ask" shows a sheet with the three outcomes. */
  payment: 'ask' as 'ask' | 'paid' | 'cancelled' | 'failed',
  /** What is new in the App Store's version, if it has a newer one than the phone. */
  appStoreUpdate: undefined as string | undefined,
  /** What the camera reads. */
  codeInView: {type: 'qr', data: 'https://example.com/banquet'},
  /** Whether the phone has a browser, a dialler, a map app. */
  canOpenLinks: true,
  /** What was asked of services outside the app, in order. */
  record: [] as Handover[],
  note(service: string, operation: string, argument?: unknown) {
    phone.record.push({service, operation, argument})
  },
  /** Opens a route, also one that no screen links to. The navigator puts itself here. */
  open: (name: string, params?: object): void => {
    throw new Error(`The app has not started: can't open ${name} ${JSON.stringify(params)}`)
  },
}

// A test may have left its wishes here before the app started.
Object.assign(phone, Reflect.get(globalThis, 'phone'))
Object.assign(globalThis, {phone})

let stream: ReturnType<typeof setInterval> | undefined

const outcomes = {
  支付成功: {respCode: 1, respMessage: '支付成功'},
  支付失败: {respCode: 0, respMessage: '支付失败'},
  取消支付: {respCode: -1, respMessage: '您已取消支付'},
}
const outcomeNames = {paid: '支付成功', failed: '支付失败', cancelled: '取消支付'} as const

/**
 * The order's server hears of a payment from the payment service, never from the app. It refuses
 * money for an order that has been cancelled or paid meanwhile.
 */
async function refuses(url: string | undefined) {
  const reply = url && (await fetch(url, {method: 'POST'}).catch(() => undefined))
  return reply ? reply.status === 409 : false
}

interface StandIns {
  HeepayModule: Payment
  MapLocation: Partial<LocationService>
  RNPhoneNumberAuth: Partial<PhoneNumberAuth>
  WeChat: Partial<WeChat>
}

/** What plays the native modules, by their names. */
export const standIns: StandIns = {
  HeepayModule: {
    async pay(order) {
      const name =
        phone.payment === 'ask'
          ? await choose('模拟支付', ['支付成功', '支付失败'])
          : outcomeNames[phone.payment]
      const isRefused =
        name === '支付成功' && (await refuses((order as {notifyUrl?: string}).notifyUrl))
      const result = outcomes[isRefused ? '支付失败' : (name ?? '取消支付')]
      DeviceEventEmitter.emit('payResult', result)
    },
  },

  MapLocation: {
    start() {
      clearInterval(stream)
      stream = setInterval(() => {
        if (phone.position) DeviceEventEmitter.emit('location', {...phone.position})
      }, 300)
    },
    stop: () => clearInterval(stream),
  },

  RNPhoneNumberAuth: {
    init: (_, callback) => callback(String(phone.oneKey.isReady)),
    async getLoginToken(isWechatInstalled) {
      const {isReady, number} = phone.oneKey
      if (!isReady) return
      const report = (code: string, token?: string) =>
        DeviceEventEmitter.emit('RNPhoneNumberAuthEvent', {code, token})
      if (!number) return report('600007')
      const login = `${maskPhone(number)} 一键登录`
      const ways = [login, '其他登录方式', ...(isWechatInstalled ? ['微信登录'] : []), '登录失败']
      const way = await choose('模拟一键登录', ways)
      if (way === login) report('600000', number)
      else if (way === '其他登录方式') report('700001')
      else if (way !== '微信登录') report(way ? '600011' : '700000')
      else DeviceEventEmitter.emit('RNPhoneNumberAuthUIClickEvent', {code: 'WechatLoginBtnClick'})
    },
  },

  WeChat: {
    isInstalled: async () => phone.wechat.isInstalled,
    async authorize() {
      const answer = phone.wechat.authorisation
      if ('error' in answer) throw new Error(answer.error)
      return answer
    },
    async shareImage({scene}) {
      toast.info(scene === 'session' ? '已发送给微信好友' : '已分享到朋友圈')
    },
    async shareMiniProgram() {
      toast.info('已发送给微信好友')
    },
  },
}
