import {toast} from '../dialogs'
import {phone} from './phone'

/** A browser by itself opens pages only: it can't say whether there is an app for anything else. */
export async function openLink(url: string): Promise<boolean> {
  const isPage = url.startsWith('http')
  if (!(phone?.canOpenLinks ?? isPage)) return false
  phone?.note('system', 'openLink', url)
  if (isPage) window.open(url, '_blank', 'noopener')
  return true
}

export function dial(number: string) {
  phone?.note('system', 'dial', number)
  toast.info(`请拨打 ${number}`)
}
