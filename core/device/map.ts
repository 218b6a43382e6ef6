import {NativeEventEmitter, NativeModules} from 'react-native'
import {phone} from './phone'

/** Degrees in the map provider's own system, BD-09. */
export interface Point {
  latitude: number
  longitude: number
}

/** Sets the map service up; nothing of it may run before the user has agreed to the privacy terms. */
interface MapInitializer {
  init(key: string): Promise<void>
  agreePrivacy(): void
}

interface LocationService {
  init(): Promise<void>
  setOptions(options: {gps: boolean}): void
  start(): void
  stop(): void
}

type FixListener = (fix: Point) => void

export const Initializer: MapInitializer = NativeModules.MapInitializer ?? {
  init: async key => phone.note('map', 'init', key),
  agreePrivacy: () => phone.note('map', 'agreePrivacy'),
}

const listeners = new Set<FixListener>()
let stream: ReturnType<typeof setInterval> | undefined

const standIn: LocationService = {
  init: async () => {},
  setOptions: () => {},
  start() {
    clearInterval(stream)
    stream = setInterval(() => {
      if (phone.position) listeners.forEach(listener => listener({...phone.position!}))
    }, 300)
  },
  stop: () => clearInterval(stream),
}

const native = NativeModules.MapLocation
const emitter = native && new NativeEventEmitter(native)

/** The stream of device positions. */
export const Location: LocationService = native ?? standIn

export function addLocationListener(listener: FixListener): {remove(): void} {
  if (emitter) return emitter.addListener('location', listener)
  listeners.add(listener)
  return {remove: () => void listeners.delete(listener)}
}

/** The phone's first real position: a fix at (0, 0) is none. */
export async function locate(): Promise<Point> {
  await Location.init()
  Location.setOptions({gps: true})
  return new Promise(resolve => {
    const subscription = addLocationListener(fix => {
      if (Math.round(fix.latitude) === 0 || Math.round(fix.longitude) === 0) return
      Location.stop()
      subscription.remove()
      resolve(fix)
    })
    Location.start()
  })
}
