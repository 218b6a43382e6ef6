import {Dialog4RnModule} from './device/Dialog4RnModule'
import {
  check,
  hasStoragePermission,
  openAppSettings,
  type Permission,
  type PermissionAnswer,
  request,
} from './device/permissions'
import {confirm} from './dialogs'
import {isAndroid} from './platform'

type Then = () => void

const isHeld = (answer: PermissionAnswer): answer is 'granted' | 'limited' =>
  answer === 'granted' || answer === 'limited'

/** Requests each permission in turn, so that the system shows one dialog at a time. */
export async function requestMultiPermission(list: Permission[]) {
  const answers: Partial<Record<Permission, PermissionAnswer>> = {}
  for (const permission of list) answers[permission] = await request(permission)
  return answers
}

/** From Android 13 on, nobody can grant the writing to the storage, and nobody needs it. */
const grantable = (permissions: Permission[]) =>
  permissions.filter(permission => permission !== 'storage' || hasStoragePermission)

/** Asks for what is missing. "unavailable" is no refusal: the phone has no such part. */
async function ask(
  permissions: Permission | Permission[],
): Promise<'held' | 'denied' | 'blocked' | 'unavailable'> {
  if (!Array.isArray(permissions)) {
    if (isHeld(await check(permissions))) return 'held'
    const answer = await request(permissions)
    return isHeld(answer) ? 'held' : answer
  }
  const list = grantable(permissions)
  const states = await Promise.all(list.map(check))
  if (states.every(state => state === 'granted')) return 'held'
  const answers = Object.values(await requestMultiPermission(list))
  return answers.includes('blocked') ? 'blocked' : answers.includes('denied') ? 'denied' : 'held'
}

/**
 * Makes sure that the app holds a permission, or all of a list, asks the user where it doesn't,
 * and calls `onGranted`. A refusal that only the system's settings can undo shows an alert, a
 * refused list always does.
 */
export async function requestPermission(
  permissions: Permission | Permission[],
  onGranted: Then,
  title: string,
  message: string,
  onBlocked?: Then,
  onDenied?: Then,
) {
  const answer = await ask(permissions)
  if (answer === 'held') return onGranted()
  if (answer === 'blocked' || (answer === 'denied' && Array.isArray(permissions))) {
    void confirm({title, message, cancel: '我知道了', verb: '去设置'}).then(isWanted => {
      if (isWanted) openAppSettings()
    })
  }
  if (answer === 'blocked') onBlocked?.()
  if (answer === 'denied') onDenied?.()
}

/** The same without any alert; takes the same arguments, so that the two are interchangeable. */
export async function requestPermissionSilent(
  permissions: Permission | Permission[],
  onGranted: Then,
  _title?: string,
  _message?: string,
  onBlocked?: Then,
  onDenied?: Then,
) {
  const answer = await ask(permissions)
  if (answer === 'held') onGranted()
  if (answer === 'blocked') onBlocked?.()
  if (answer === 'denied') onDenied?.()
}

/** Looks without ever asking the user. Of a list, every permission must be held in full. */
export async function checkPermission(
  permissions: Permission | Permission[],
  onGranted: Then,
  onNotGranted?: Then,
) {
  const isGranted = Array.isArray(permissions)
    ? (await Promise.all(grantable(permissions).map(check))).every(state => state === 'granted')
    : isHeld(await check(permissions))
  if (isGranted) onGranted()
  else onNotGranted?.()
}

const photoNotice = {
  title: '相机和存储权限使用说明',
  message: '实现您扫码、拍摄、录制视频、图片文件读取等功能',
}

/** Android keeps photos in the common storage. */
const photosBy = (permission: Permission): Permission | Permission[] =>
  isAndroid ? ['camera', 'storage'] : permission

const uses = {
  camera: {
    permissions: photosBy('camera'),
    notice: photoNotice,
    message: isAndroid ? '拍照需要相机和存储权限' : '拍照需要相机权限',
  },
  album: {
    permissions: photosBy('photos'),
    notice: photoNotice,
    message: isAndroid ? '上传图片需要打开相机和存储权限' : '上传图片需要打开相册权限',
  },
  position: {
    permissions: 'location',
    notice: {
      title: '位置权限使用说明',
      message: '根据您的位置信息为您推荐周边的生活服务',
    },
    message: '为了更好的为您服务，App需请求位置权限',
  },
} as const

/**
 * Whether the app may open the camera or the album, or learn where the phone is; asks where it
 * must. On Android a notice says why, for as long as the system's question stands.
 */
export async function mayUse(use: keyof typeof uses): Promise<boolean> {
  const {permissions, notice, message} = uses[use]
  let isAllowed = false
  if (isAndroid) Dialog4RnModule.showPopNotification(notice)
  try {
    await requestPermission(permissions, () => (isAllowed = true), '请求权限', message)
  } finally {
    if (isAndroid) Dialog4RnModule.dissmissPopNotification()
  }
  return isAllowed
}
