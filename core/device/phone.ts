import {DeviceEventEmitter, NativeEventEmitter, NativeModules} from 'react-native'

/** Builds for the local server play a phone. The bundler leaves it out of all others. */
const played = process.env.EXPO_PUBLIC_API_URL
  ? undefined
  : (require('./playedPhone') as typeof import('./playedPhone'))

/** Undefined in a build for another server: nothing may pretend there. */
export const phone = played?.phone
export type Phone = NonNullable<typeof phone>

const standIns: Record<string, object> = {...played?.standIns}

/**
 * A module of the app's native part. A build without it uses the played phone's, if there is one, and
 * else fails as a phone can: `missing` says how. What neither knows does nothing.
 */
export function native<Module extends object>(name: string, missing: Partial<Module> = {}): Module {
  const operations: object = {...missing, ...standIns[name]}
  const run =
    (operation: string) =>
    async (argument: unknown, ...more: unknown[]) => {
      phone?.note(name, operation, argument)
      return Reflect.get(operations, operation)?.(argument, ...more)
    }
  return NativeModules[name] ?? new Proxy({}, {get: (_, operation: string) => run(operation)})
}

/** Listens to a native module; the played phone speaks through `DeviceEventEmitter`. */
export function hear<Event>(name: string, event: string, listener: (event: Event) => void) {
  const module = NativeModules[name]
  const emitter = module ? new NativeEventEmitter(module) : DeviceEventEmitter
  return emitter.addListener(event, listener)
}
