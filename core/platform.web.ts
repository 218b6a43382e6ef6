import type {Os} from './platform'

const key = 'phone.os'

/** A browser counts as an iPhone until `phone.os = 'android'` says otherwise. */
export const os: Os = sessionStorage.getItem(key) === 'android' ? 'android' : 'ios'
export const isAndroid = os === 'android'

export function changeOs(next: Os) {
  sessionStorage.setItem(key, next)
  location.reload()
}
