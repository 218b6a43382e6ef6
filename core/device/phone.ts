import {type Os, os} from '../platform'
import {settings} from '../settings'

export type PermissionAnswer = 'granted' | 'limited' | 'denied' | 'blocked' | 'unavailable'

interface Handover {
  service: string
  operation: string
  argument?: unknown
}

/**
 * The switches of the stand-ins that play the phone's services in a browser and in builds without
 * the native ones. Builds made for the local server show them as `globalThis.phone`, so that
 * tests and the curious can see every outcome.
 */
export const phone = {
  /** Set to "android" or "ios" to see the other phone; the page starts again. */
  os: os as Os,
  /** What a permission's state is, and what the user answers when asked. */
  permissions: {} as Record<string, {state: PermissionAnswer; answer: PermissionAnswer}>,
  /** Where the phone stands, in the map provider's coordinates; nowhere: no fix ever comes. */
  position: {
    latitude: settings.defaultPlace.latitude,
    longitude: settings.defaultPlace.longitude,
  } as {latitude: number; longitude: number} | undefined,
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
  /** What was handed to services outside the app, in order. */
  record: [] as Handover[],
  note(service: string, operation: string, argument?: unknown) {
    phone.record.push({service, operation, argument})
  },
  /** Opens a route, also one that no screen links to. The navigator puts itself here. */
  open: (name: string, params?: object): void => {
    throw new Error(`The app has not started: can't open ${name} ${JSON.stringify(params)}`)
  },
}

export type Phone = typeof phone

/** A stand-in that only records which operations were called with what, but for those it is given. */
export const recorder = <Service extends object>(service: string, played: Partial<Service> = {}) =>
  new Proxy(played as Service, {
    get: (own, operation) =>
      Reflect.get(own, operation) ??
      ((argument?: unknown) => phone.note(service, String(operation), argument)),
  })
