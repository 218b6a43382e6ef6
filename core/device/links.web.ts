import {toast} from '../dialogs'
import {phone} from './phone'

export async function openLink(url: string): Promise<boolean> {
  if (!phone.canOpenLinks) return false
  phone.note('system', 'openLink', url)
  if (url.startsWith('http')) window.open(url, '_blank', 'noopener')
  return true
}

export function dial(number: string) {
  phone.note('system', 'dial', number)
  toast.info(`正在拨打 ${number}`)
}
