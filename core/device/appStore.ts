import {settings} from '../settings'
import {appVersion} from './deviceInfo'
import {phone} from './phone'

interface Listing {
  version: string
  releaseNotes?: string
}

/** "6.10.0" is newer than "6.9". */
function isNewer(version: string, than: string): boolean {
  const parts = than.split('.').map(Number)
  const difference = version
    .split('.')
    .map((part, index) => Number(part) - (parts[index] ?? 0))
    .find(step => step !== 0)
  return difference !== undefined && difference > 0
}

/** The App Store's entry of this app. */
export const appStore = {
  page: `https://apps.apple.com/cn/app/id${settings.appStoreId}`,
  /** What is new in a version newer than the installed one; undefined without such a version. */
  async findUpdate(): Promise<string | undefined> {
    if (phone) return phone.appStoreUpdate
    const reply = await fetch(`https://itunes.apple.com/cn/lookup?id=${settings.appStoreId}`)
    const {results}: {results: Listing[]} = await reply.json()
    const listed = results[0]
    if (!listed || !isNewer(listed.version, appVersion)) return undefined
    return [listed.version, listed.releaseNotes].filter(Boolean).join('\n')
  },
}
