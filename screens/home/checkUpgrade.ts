import {appStore} from '@/core/device/appStore'
import {buildId} from '@/core/device/deviceInfo'
import {openLink} from '@/core/device/links'
import {alert, confirm} from '@/core/dialogs'
import {openInBrowser} from '@/core/openInBrowser'
import {isAndroid} from '@/core/platform'
import {home} from '@/models/home'
import {run} from '@/models/run'

const title = '检测到新版本'
const verb = '去更新'

/** Offers a newer version of the app where there is one. */
export const checkUpgrade = isAndroid ? askServer : askAppStore

async function askAppStore() {
  const message = await appStore.findUpdate().catch(() => undefined)
  if (message === undefined) return
  if (await confirm({title, message, verb})) await openLink(appStore.page)
}

async function askServer() {
  const check = run(home).checkAndroidUpgrade({versionNo: buildId})
  const upgrade = await check.catch(() => undefined)
  if (!upgrade) return
  const {forceUpdate, description: message, url} = upgrade
  if (forceUpdate === 'Y') await alert(title, message, verb)
  else if (!(await confirm({title, message, verb}))) return
  await openInBrowser(url)
}
