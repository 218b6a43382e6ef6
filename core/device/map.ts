import {hear, native} from './phone'

/** Degrees in the map provider's own system, BD-09. */
export interface Point {
  latitude: number
  longitude: number
}

/** Sets the map service up; nothing of it may run before the user has agreed to the privacy terms. */
interface MapInitializer {
  /** On Android the key is empty: there the native part has its own. */
  init(key: string): Promise<void>
  agreePrivacy(): void
}

/** Tells where the phone stands, as `location` events with a `Point`, from its start to its stop. */
export interface LocationService {
  init(): Promise<void>
  setOptions(options: {gps: boolean}): void
  start(): void
  stop(): void
}

type FixListener = (fix: Point) => void

export const Initializer = native<MapInitializer>('MapInitializer')
/** Without it the phone is never found. */
const Location = native<LocationService>('MapLocation')

const waiting = new Set<FixListener>()

/** Hands on the phone's next real position: a fix at (0, 0) is none. What it returns ends the wait. */
export function awaitFix(onFix: FixListener): () => void {
  const subscription = hear<Point>('MapLocation', 'location', fix => {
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
