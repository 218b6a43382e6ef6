import {isAndroid} from '../platform'
import type {Permission, PermissionAnswer} from './permissions'
import {phone, type Phone} from './phone'

/** A browser by itself asks its user when it must. */
const browser: Pick<Phone, 'permissions'> = {permissions: {}}

const held = (permission: Permission) =>
  ((phone ?? browser).permissions[permission] ??= {state: 'denied', answer: 'granted'})

export const check = async (permission: Permission): Promise<PermissionAnswer> =>
  held(permission).state

/** The answer stays: a user is not asked twice for what was granted or blocked. */
export const request = async (permission: Permission): Promise<PermissionAnswer> =>
  (held(permission).state = held(permission).answer)

export const hasStoragePermission = isAndroid

export const openAppSettings = () => phone?.note('system', 'openAppSettings')
