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

const waiting = new Set<FixListener>()

/** Hands on the phone's next real position: a fix at (0, 0) is none. What it returns ends the wait. */
export function awaitFix(onFix: FixListener): () => void {
  const subscription = addLocationListener(fix => {
    if (Math.round(fix.latitude) === 0 || Math.round(fix.longitude) === 0) return
    end()
    onFix(fix)
  })
  function end() {
    subscription.remove()
    waiting.delete(onFix)
    if (waiting.size === 0) Location.stop()
  }
  waiting.add(onFix)
  void Location.init().then(() => {
    if (waiting.size === 0) return
    Location.setOptions({gps: true})
    Location.start()
  })
  return end
}

export const locate = () => new Promise<Point>(awaitFix)
