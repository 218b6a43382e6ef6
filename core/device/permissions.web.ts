import type {Permission} from './permissions'
import {phone, type PermissionAnswer} from './phone'

const held = (permission: Permission) =>
  (phone.permissions[permission] ??= {state: 'denied', answer: 'granted'})

export const check = async (permission: Permission): Promise<PermissionAnswer> =>
  held(permission).state

/** The answer stays: a user is not asked twice for what was granted or blocked. */
export const request = async (permission: Permission): Promise<PermissionAnswer> =>
  (held(permission).state = held(permission).answer)

export const hasStoragePermission = phone.os === 'android'

export const openAppSettings = () => phone.note('system', 'openAppSettings')
