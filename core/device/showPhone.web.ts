import {changeOs} from '../platform.web'
import {settings} from '../settings'
import {phone, type Phone} from './phone'

if (settings.isLocal) {
  // A test may have left its wishes here before the app started.
  const wishes = (globalThis as {phone?: Partial<Phone>}).phone
  Object.assign(phone, wishes)
  const current = phone.os
  Object.defineProperty(phone, 'os', {get: () => current, set: changeOs})
  Object.assign(globalThis, {phone})
}
