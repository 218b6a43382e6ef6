import {toast} from '../dialogs'
import {phone} from './phone'

export const canOpen = async (_url: string) => phone.canOpenLinks

export async function openLink(url: string) {
  phone.note('system', 'openLink', url)
  if (url.startsWith('http')) window.open(url, '_blank', 'noopener')
}

export function dial(number: string) {
  phone.note('system', 'dial', number)
  toast.info(`正在拨打 ${number}`)
}
